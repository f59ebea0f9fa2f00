import { calls } from "./native";

/** What the app has told the phone's screen reader to say. Needs the real `AccessibilityInfo`. */
export const announced = (): unknown[] =>
  calls()
    .filter(([name]) => name.includes(".announceForAccessibility"))
    .map(([, text]) => text);
