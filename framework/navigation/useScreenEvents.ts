import { useEffect, useRef } from "react";
import { type BoundScreen, bind } from "@/platform/navigation/navigation";

/** Tells when the screen comes into view and when it goes. The handlers of the last drawing are called. */
export function useScreenEvents(componentId: string, events: BoundScreen): void {
  const latest = useRef(events);
  latest.current = events;
  useEffect(
    () =>
      bind(
        {
          componentDidAppear: () => latest.current.componentDidAppear?.(),
          componentDidDisappear: () => latest.current.componentDidDisappear?.(),
        },
        componentId,
      ),
    [componentId],
  );
}
