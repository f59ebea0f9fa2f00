import { AccessibilityInfo } from "react-native";

/** Lets a screen reader say what nobody has led it to. It waits until the reader has said what it's saying. */
export function announce(text: string): void {
  if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
