import { useState } from "react";
import { isInFront } from "@/platform/navigation/navigation";
import { useScreenEvents } from "./useScreenEvents";

/** Whether the customer sees the screen, be it under an overlay. */
export function useIsInView(componentId: string): boolean {
  const [isInView, setIsInView] = useState(() => isInFront(componentId));
  useScreenEvents(componentId, {
    componentDidAppear: () => setIsInView(true),
    componentDidDisappear: () => setIsInView(false),
  });
  return isInView;
}
