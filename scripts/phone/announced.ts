import { calls } from "./native";

/** Returns the texts that screen readers have announced. Only works with the real `AccessibilityInfo`. */
export const announced = (): unknown[] =>
  calls()
    .filter(([name]) => name.includes(".announceForAccessibility"))
    .map(([, text]) => text);
