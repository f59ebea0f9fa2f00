// Phones: the native stack animates its screens itself, and removes covered ones from the window.
import type { RefObject } from "react";
import type { View } from "react-native";

export interface Slide {
  /** Set this on the content of the top card. */
  ref?: RefObject<View | null>;
  hidesCovered: boolean;
}

const native: Slide = { hidesCovered: false };

export const useSlide = (_keys: readonly string[], _from: "right" | "bottom", _animated: boolean): Slide => native;
