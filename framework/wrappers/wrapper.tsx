// The contract of everything that wraps a screen: the result keeps the screen's static fields, tells its name
// inside its own, and passes the screen all properties, the reference among them.
import type { ComponentType } from "react";
import { getComponentName } from "../componentNames";

// biome-ignore lint/suspicious/noExplicitAny: screens take properties of every kind
export type AnyComponent = ComponentType<any>;

export type Wrapper = <Screen extends AnyComponent>(screen: Screen) => Screen;

/** `wrap` makes a new component around the screen. */
export function createWrapper(name: string, wrap: (Screen: AnyComponent) => AnyComponent): Wrapper {
  return <Screen extends AnyComponent>(screen: Screen) => {
    // What React reads from a component itself stays with the component.
    const { defaultProps, propTypes, contextType, ...statics } = screen as unknown as Record<string, unknown>;
    const displayName = `${name}(${getComponentName(screen)})`;
    return Object.assign(wrap(screen), statics, { displayName }) as unknown as Screen;
  };
}
