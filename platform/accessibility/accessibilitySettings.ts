// Reads the system's accessibility settings.
import { useSyncExternalStore } from "react";
import { AccessibilityInfo, type FocusEvent } from "react-native";
import { markHandled } from "../markHandled";

/** Returns a hook that follows a setting. The hook returns false until the phone has reported the setting. */
function createSettingHook(
  change: "screenReaderChanged" | "reduceMotionChanged",
  ask: () => Promise<boolean>,
): () => boolean {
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

export const useScreenReader = createSettingHook("screenReaderChanged", () =>
  AccessibilityInfo.isScreenReaderEnabled(),
);
export const useReducedMotion = createSettingHook("reduceMotionChanged", () =>
  AccessibilityInfo.isReduceMotionEnabled(),
);

/** Returns true if a focus event comes from a keyboard or switch. On phones, touches don't move the focus. */
export const isKeyboardFocus = (_event: FocusEvent): boolean => true;
