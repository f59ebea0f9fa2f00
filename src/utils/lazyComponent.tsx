import type { ComponentType } from "react";
import { loadOrThrow } from "@/platform/loadOrThrow";

/**
 * Returns a component whose code is evaluated when it first renders, so that the app's start doesn't wait for it.
 * `load` returns an imported component. Don't call this in a feature's `index.ts`: the imports of that file are
 * evaluated at once, and so would be the component's code. Registries need a `displayName`, to distinguish components.
 */
export function lazyComponent<Props extends object>(
  load: () => ComponentType<Props>,
  displayName?: string,
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;
  const component = (props: Props) => {
    Loaded ??= loadOrThrow(load);
    return <Loaded {...props} />;
  };
  return Object.assign(component, { displayName });
}
