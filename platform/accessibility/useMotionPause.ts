import { useEffect, useMemo, useRef, useState } from "react";
import type { FocusEvent } from "react-native";
import { isKeyboardFocus, useReducedMotion, useScreenReader } from "./accessibilitySettings";

/**
 * While the keyboard focus moves from one button to the next, nothing has it for a moment. Motion stays paused
 * meanwhile.
 */
const BETWEEN_MS = 100;

/**
 * Tells carousels and videos when to pause. `isStill` is true while a screen reader runs, the customer prefers reduced
 * motion, or the keyboard focus is inside the view with `region`. `isExplored` ignores reduced motion.
 */
export function useMotionPause() {
  const hasReader = useScreenReader();
  const isCalm = useReducedMotion();
  const [hasFocus, setFocus] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  const region = useMemo(
    () => ({
      onFocus(event: FocusEvent) {
        clearTimeout(leaving.current);
        setFocus(isKeyboardFocus(event));
      },
      onBlur() {
        leaving.current = setTimeout(setFocus, BETWEEN_MS, false);
      },
    }),
    [],
  );
  const isExplored = hasReader || hasFocus;
  return { isStill: isExplored || isCalm, isExplored, region };
}
