// Moves carousels on automatically. Each item has its own duration.
import { useEffect, useRef } from "react";
import { useMotionPause } from "@/platform/accessibility/useMotionPause";

export const DEFAULT_DWELL_TIME = 8000;
const MIN_DWELL_TIME_MS = 2000;

/** Returns how long a card is shown, in ms. Ignores a duration that is too short for reading. */
export const dwellTime = (durationInMs = 0, otherwise = DEFAULT_DWELL_TIME): number =>
  durationInMs > MIN_DWELL_TIME_MS ? durationInMs : otherwise;

interface Autoplay {
  isOn: boolean;
  /** Identifies the visible item. When it changes, the time starts again. */
  item: string;
  dwell: number;
  turn: () => void;
}

/**
 * Calls `turn` whenever an item's time is over. Spread `region` into the view around the items, so that the carousel
 * pauses while the keyboard focus is inside.
 */
export function useAutoplay({ isOn, item, dwell, turn }: Autoplay) {
  const { isStill, isExplored, region } = useMotionPause();
  const turns = isOn && !isStill;
  // Not an effect event, since React doesn't update those in memoised components.
  const latest = useRef(turn);
  latest.current = turn;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each item starts the time again
  useEffect(() => {
    if (!turns) return;
    const timer = setInterval(() => latest.current(), dwell);
    return () => clearInterval(timer);
  }, [turns, item, dwell]);
  return { isExplored, region };
}
