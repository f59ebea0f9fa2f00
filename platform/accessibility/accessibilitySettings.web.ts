// Browsers don't report screen readers, so tests simulate them.
import { useSyncExternalStore } from "react";
import type { FocusEvent } from "react-native";
import { answers } from "../simulator";

declare module "../simulator" {
  interface SimulatedAnswers {
    readingAids: { screenReader: boolean };
  }
}

export const useScreenReader = (): boolean => answers("readingAids", { screenReader: false }).screenReader;

const wish = () => window.matchMedia?.("(prefers-reduced-motion: reduce)");

function subscribe(draw: () => void) {
  const query = wish();
  query?.addEventListener("change", draw);
  return () => query?.removeEventListener("change", draw);
}

export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => wish()?.matches ?? false);

/** In browsers, clicks move the focus, too. */
export const isKeyboardFocus = ({ target }: FocusEvent): boolean =>
  (target as unknown as Element).matches(":focus-visible");
