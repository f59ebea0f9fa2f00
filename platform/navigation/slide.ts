// The native stack moves its screens itself and takes the covered ones off the window.
import type { RefObject } from "react";
import type { View } from "react-native";

export interface Slide {
  /** For the content of the top card. */
  ref?: RefObject<View | null>;
  hidesCovered: boolean;
}

const native: Slide = { hidesCovered: false };

export const useSlide = (_keys: readonly string[], _from: "right" | "bottom", _animated: boolean): Slide => native;
