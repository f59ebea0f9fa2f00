// Browsers don't report screen readers, so tests simulate them.
import { useSyncExternalStore } from "react";
import type { FocusEvent } from "react-native";
import { getSimulatedAnswers } from "../simulator";

declare module "../simulator" {
  interface SimulatedAnswers {
    readingAids: { screenReader: boolean };
  }
}

export const useScreenReader = (): boolean => getSimulatedAnswers("readingAids", { screenReader: false }).screenReader;

const reducedMotionQuery = () => window.matchMedia?.("(prefers-reduced-motion: reduce)");

function subscribe(draw: () => void) {
  const query = reducedMotionQuery();
  query?.addEventListener("change", draw);
  return () => query?.removeEventListener("change", draw);
}

export const useReducedMotion = (): boolean =>
  useSyncExternalStore(subscribe, () => reducedMotionQuery()?.matches ?? false);

/** In browsers, clicks move the focus, too. */
export const isKeyboardFocus = ({ target }: FocusEvent): boolean =>
  (target as unknown as Element).matches(":focus-visible");
