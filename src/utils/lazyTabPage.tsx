import { type ComponentType, type ReactNode, useState } from "react";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { lazyComponent } from "./lazyComponent";

function OnceInView({ componentId, children }: { componentId: string; children: ReactNode }) {
  // Without a network, the screen mounts late, and may already be in front. Asks the store, whose component id changes
  // with the `componentDidAppear` event. If the page mounted before that event, it would handle its first visit twice,
  // and wouldn't know the previous screen.
  const [wasInView, setWasInView] = useState(() => getComponentId(store.getState()) === componentId);
  useScreenEvents(componentId, { componentDidAppear: () => setWasInView(true) });
  return wasInView && children;
}

/**
 * Returns a tab's screen that evaluates and renders its page only when the tab first comes to the front. The screen
 * itself mounts at the start, like all tabs. The page doesn't receive that first `componentDidAppear`.
 */
export function lazyTabPage<Props extends { componentId: string }>(
  load: () => ComponentType<Props>,
): ComponentType<Props> {
  const Page = lazyComponent(load);
  return (props) => (
    <OnceInView componentId={props.componentId}>
      <Page {...props} />
    </OnceInView>
  );
}
