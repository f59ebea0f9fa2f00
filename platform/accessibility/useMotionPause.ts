import { useEffect, useMemo, useRef, useState } from "react";
import type { FocusEvent } from "react-native";
import { isKeyboardFocus, useReducedMotion, useScreenReader } from "./accessibilitySettings";

/** On its way from one button to the next, a keyboard's focus is nowhere. */
const BETWEEN_MS = 100;

/**
 * For what turns by itself: whether it has to stand still. It does while a screen reader runs, the customer wants less
 * motion, or a keyboard's focus is inside the view that gets `region`. Nothing changes under somebody who is on it.
 * `isExplored`: a screen reader or a keyboard goes through what's inside.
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
