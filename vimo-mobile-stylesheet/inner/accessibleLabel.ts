import { type KitText, port } from "../app/port";

/** What screen readers say of a sign: its meaning, and the text that it belongs to. */
export const accessibleLabel = (key: KitText, text?: string): string => [port.t(key), text].filter(Boolean).join(", ");
