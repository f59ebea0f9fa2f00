// Creates wrappers for screens. The result keeps the screen's static fields, contains its name, and passes on all props
// and the ref.
import type { ComponentType } from "react";
import { getComponentName } from "../componentNames";

// biome-ignore lint/suspicious/noExplicitAny: screens take properties of every kind
export type AnyComponent = ComponentType<any>;

export type Wrapper = <Screen extends AnyComponent>(screen: Screen) => Screen;

/** `wrap` returns a new component around the screen. */
export function createWrapper(name: string, wrap: (Screen: AnyComponent) => AnyComponent): Wrapper {
  return <Screen extends AnyComponent>(screen: Screen) => {
    // React reads these from the component itself, so they aren't copied.
    const { defaultProps, propTypes, contextType, ...statics } = screen as unknown as Record<string, unknown>;
    const displayName = `${name}(${getComponentName(screen)})`;
    return Object.assign(wrap(screen), statics, { displayName }) as unknown as Screen;
  };
}
