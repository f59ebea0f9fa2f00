// Who waits for the PIN pad knows what he will press there, and begins before taps count on other screens.
import { useEffect } from "react";
import { lastTouch, unblockTapsIn } from "@/platform/input/TapBlocker";
import { isWithinReach, on } from "@/platform/navigation/navigation";

/** Until then taps may still be meant for what was there before. */
const SAME_TAPS_MS = 500;
const SEEN_AFTER_MS = 200;

/** For the screen that holds the pad. */
export function useEarlyTaps(componentId: string): void {
  useEffect(() => {
    const others = lastTouch() + SAME_TAPS_MS;
    // Also when the loading sign above it goes.
    return on("commandIssued", () => {
      if (isWithinReach(componentId)) unblockTapsIn(Math.max(others - performance.now(), SEEN_AFTER_MS));
    });
  }, [componentId]);
}
