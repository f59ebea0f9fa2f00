import { type KitText, port } from "../app/port";

/** Returns an icon's label for screen readers: its meaning, and the text that it belongs to. */
export const accessibleLabel = (key: KitText, text?: string): string => [port.t(key), text].filter(Boolean).join(", ");
