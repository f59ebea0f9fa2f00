import { port, type TagText } from "./port";

export interface Tagged {
  /** Report each press. */
  gaEnabled?: boolean;
  /** What the report names. Of a text in both languages it takes the English one. */
  gaText?: TagText | null;
}

export const tagLabel = (text: TagText): string => (typeof text === "string" ? text : (text.en ?? ""));

export function tagPress({ gaEnabled, gaText }: Tagged): void {
  if (!gaEnabled || !gaText) return;
  try {
    port.tagClick(tagLabel(gaText));
  } catch {
    // A press does its work with or without analytics.
  }
}
