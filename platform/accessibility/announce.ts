import { AccessibilityInfo } from "react-native";

/** Lets a screen reader announce a text, after the one that it's reading. */
export function announce(text: string): void {
  if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
