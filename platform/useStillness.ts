import { useMemo, useState } from "react";
import type { FocusEvent } from "react-native";
import { isKeyboardFocus, useReducedMotion, useScreenReader } from "./readingAids";

/**
 * For what turns by itself: whether it has to stand still. It does while a screen reader runs, the customer wants less
 * motion, or a keyboard's focus is inside the view that gets `region`. Nothing changes under somebody who is on it.
 * `isExplored`: a screen reader or a keyboard goes through what's inside.
 */
export function useStillness() {
  const hasReader = useScreenReader();
  const isCalm = useReducedMotion();
  const [hasFocus, setFocus] = useState(false);
  const region = useMemo(
    () => ({ onFocus: (event: FocusEvent) => setFocus(isKeyboardFocus(event)), onBlur: () => setFocus(false) }),
    [],
  );
  const isExplored = hasReader || hasFocus;
  return { isStill: isExplored || isCalm, isExplored, region };
}
