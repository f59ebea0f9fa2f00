// Carousels turn by themselves. Each item stays for its own time, counted from when it came into view.
import { useEffect, useRef } from "react";
import { useMotionPause } from "@/platform/accessibility/useMotionPause";

export const DEFAULT_DWELL_TIME = 8000;
const MIN_DWELL_TIME_MS = 2000;

/** The time of cards, in ms. What is too short to be read isn't meant. */
export const dwellTime = (durationInMs = 0, otherwise = DEFAULT_DWELL_TIME): number =>
  durationInMs > MIN_DWELL_TIME_MS ? durationInMs : otherwise;

interface Autoplay {
  isOn: boolean;
  /** Names the item in view: another one gets its full time. */
  item: string;
  dwell: number;
  turn: () => void;
}

/** The `region` belongs to the view around the items. */
export function useAutoplay({ isOn, item, dwell, turn }: Autoplay) {
  const { isStill, isExplored, region } = useMotionPause();
  const turns = isOn && !isStill;
  // An effect event would do, but React forgets to renew those of memoised components.
  const latest = useRef(turn);
  latest.current = turn;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the time starts anew with each item
  useEffect(() => {
    if (!turns) return;
    const timer = setInterval(() => latest.current(), dwell);
    return () => clearInterval(timer);
  }, [turns, item, dwell]);
  return { isExplored, region };
}
