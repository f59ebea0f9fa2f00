// Wraps a component under another name, so that several screens can share it. Passes on the props and the ref.
import type { ComponentType, Ref } from "react";

// biome-ignore lint/suspicious/noExplicitAny: screens take properties of every kind
export function createNamedComponent(Component: ComponentType<any>, displayName: string): ComponentType<any> {
  function BoundScreen({ ref, ...props }: { ref?: Ref<unknown> }) {
    return <Component ref={ref} {...props} />;
  }
  BoundScreen.displayName = displayName;
  return BoundScreen;
}
