import type { ComponentType } from "react";
import { loadLate } from "@/platform/lateModule";

/**
 * A component whose code is evaluated when it first shows, so that the app's start doesn't wait for it.
 * `load` holds a `require`: the bundler evaluates imports at once. Registries want a name that tells it from others.
 */
export function lateComponent<Props extends object>(
  load: () => ComponentType<Props>,
  displayName?: string,
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;
  const component = (props: Props) => {
    Loaded ??= loadLate(load);
    return <Loaded {...props} />;
  };
  return Object.assign(component, { displayName });
}
