// What the phone's settings say of how the customer uses it.
import { useSyncExternalStore } from "react";
import { AccessibilityInfo, type FocusEvent } from "react-native";
import { markHandled } from "../markHandled";

/** False until the phone has told. */
function followed(change: "screenReaderChanged" | "reduceMotionChanged", ask: () => Promise<boolean>): () => boolean {
  let isOn = false;
  const subscribe = (draw: () => void) => {
    const hear = (value: boolean) => {
      isOn = value;
      draw();
    };
    const subscription = AccessibilityInfo.addEventListener(change, hear);
    markHandled(ask().then(hear));
    return () => subscription.remove();
  };
  return () => useSyncExternalStore(subscribe, () => isOn);
}

export const useScreenReader = followed("screenReaderChanged", () => AccessibilityInfo.isScreenReaderEnabled());
export const useReducedMotion = followed("reduceMotionChanged", () => AccessibilityInfo.isReduceMotionEnabled());

/** Whether somebody goes from button to button. On phones a touch moves no focus. */
export const isKeyboardFocus = (_event: FocusEvent): boolean => true;
