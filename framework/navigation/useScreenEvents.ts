/*
 * Subscribes once per componentId and reaches the handlers through a ref, so callers can pass a
 * new object at every render without binding again.
 */
import { useEffect, useRef } from "react";
import { type BoundScreen, bindScreenEvents } from "@/platform/navigation/navigation";

/** Calls the latest handlers when the screen appears and disappears. */
export function useScreenEvents(componentId: string, events: BoundScreen): void {
  const latest = useRef(events);
  latest.current = events;
  useEffect(
    () =>
      bindScreenEvents(
        {
          // The optional call lets callers leave out either handler.
          componentDidAppear: () => latest.current.componentDidAppear?.(),
          componentDidDisappear: () => latest.current.componentDidDisappear?.(),
        },
        componentId,
      ),
    [componentId],
  );
}
