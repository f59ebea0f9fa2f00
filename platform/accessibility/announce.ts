import { AccessibilityInfo } from "react-native";

/** Lets the screen reader announce a text. iOS: waits until it has finished what it's reading. */
export function announce(text: string): void {
  if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
