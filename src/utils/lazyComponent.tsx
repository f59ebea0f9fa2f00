import type { ComponentType } from "react";
import { loadLazily } from "@/platform/lazyModule";

/**
 * A component whose code is evaluated when it first shows, so that the app's start doesn't wait for it. `load` names an
 * import. Not in a feature's index: what that imports is evaluated with it. Registries want a name that tells the
 * component from others.
 */
export function lazyComponent<Props extends object>(
  load: () => ComponentType<Props>,
  displayName?: string,
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;
  const component = (props: Props) => {
    Loaded ??= loadLazily(load);
    return <Loaded {...props} />;
  };
  return Object.assign(component, { displayName });
}
