// A browser tells nobody of its screen reader. Tests and people play one.
import { useSyncExternalStore } from "react";
import type { FocusEvent } from "react-native";
import { answers } from "../simulator";

declare module "../simulator" {
  interface PhoneAnswers {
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

/** A click moves the focus, too. */
export const isKeyboardFocus = ({ target }: FocusEvent): boolean =>
  (target as unknown as Element).matches(":focus-visible");
