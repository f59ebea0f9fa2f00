// Lets the PIN pad take taps earlier than other screens. Customers know what comes, and begin to type at once.
import { useEffect } from "react";
import { lastTouchTime, unblockTapsIn } from "@/platform/input/TapBlocker";
import { isTouchable, onNavigationEvent } from "@/platform/navigation/navigation";

/** In ms since the last touch. Earlier taps may still be meant for the screen before. */
const PREVIOUS_SCREEN_TAPS_MS = 500;
const SEEN_AFTER_MS = 200;

/** For the screen that contains the pad. */
export function useEarlyTaps(componentId: string): void {
  useEffect(() => {
    const previousTapsEnd = lastTouchTime() + PREVIOUS_SCREEN_TAPS_MS;
    // Closing the loading overlay above the pad is a command, too.
    return onNavigationEvent("commandIssued", () => {
      if (isTouchable(componentId)) unblockTapsIn(Math.max(previousTapsEnd - performance.now(), SEEN_AFTER_MS));
    });
  }, [componentId]);
}
