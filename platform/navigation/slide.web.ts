// Browser: a new card slides in over the last one. The last one is hidden when it's completely covered.
import { useLayoutEffect, useRef, useState } from "react";
import type { View } from "react-native";
import type { Slide } from "./slide";

const DURATION = 220;
const start = { right: "translateX(100%)", bottom: "translateY(100%)" };

const movesAllowed = () => window.matchMedia?.("(prefers-reduced-motion: no-preference)").matches ?? false;

export function useSlide(keys: readonly string[], from: "right" | "bottom", animated: boolean): Slide {
  const top = keys.at(-1);
  const ref = useRef<View>(null);
  const [settled, setSettled] = useState(top);
  const isOnNew = settled !== top && settled !== undefined && keys.includes(settled);
  const slides = isOnNew && animated && movesAllowed();

  useLayoutEffect(() => {
    const card = slides ? (ref.current as unknown as HTMLElement) : null;
    const movement = card?.animate([{ transform: start[from] }, { transform: "none" }], {
      duration: DURATION,
      easing: "cubic-bezier(0.2, 0.8, 0.2, 1)",
    });
    if (!movement) return setSettled(top);
    movement.onfinish = () => setSettled(top);
    return () => movement.cancel();
  }, [top, from, slides]);

  return { ref, hidesCovered: !slides };
}
