import { type ComponentType, type ReactNode, useState } from "react";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { lazyComponent } from "./lazyComponent";

function OnceInView({ componentId, children }: { componentId: string; children: ReactNode }) {
  // Without network screens begin late, and may be in view by then. The state knows those whose event is out: before, the
  // page would hear of its first visit twice, and not where the customer came from.
  const [wasInView, setWasInView] = useState(() => getComponentId(store.getState()) === componentId);
  useScreenEvents(componentId, { componentDidAppear: () => setWasInView(true) });
  return wasInView && children;
}

/**
 * All tabs are there from the start. This one draws its page, and evaluates it, when it first comes into view. The page
 * has missed that event then.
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
