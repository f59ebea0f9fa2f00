import { hostFunctions, type KitText } from "../app/hostFunctions";

/** Returns an icon's label for screen readers: its meaning, and the text that it belongs to. */
export const accessibleLabel = (key: KitText, text?: string): string =>
  [hostFunctions.t(key), text].filter(Boolean).join(", ");
