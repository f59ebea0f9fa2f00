// Lets the PIN pad take taps earlier than other screens. Customers know what comes, and begin to type at once.
import { useEffect } from "react";
import { lastTouchTime, unblockTapsIn } from "@/platform/input/TapBlocker";
import { isTouchable, onNavigationEvent } from "@/platform/navigation/navigation";

/** In ms. For this time after the last touch, taps may still be meant for the previous screen. */
const PREVIOUS_SCREEN_TAPS_MS = 500;
const SEEN_AFTER_MS = 200;

/** Unblocks taps early on the screen that contains the PIN pad. */
export function useEarlyTaps(componentId: string): void {
  useEffect(() => {
    const previousTapsEnd = lastTouchTime() + PREVIOUS_SCREEN_TAPS_MS;
    // Any navigation command can block the taps again, even the one that closes the loading overlay above the pad.
    return onNavigationEvent("commandIssued", () => {
      if (isTouchable(componentId)) unblockTapsIn(Math.max(previousTapsEnd - performance.now(), SEEN_AFTER_MS));
    });
  }, [componentId]);
}
