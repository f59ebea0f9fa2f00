import { hostFunctions, type TagText } from "./hostFunctions";

export interface Tagged {
  /** Reports each press to analytics. */
  gaEnabled?: boolean;
  /** The label in the report. If the text is in both languages, the report gets the English one. */
  gaText?: TagText | null;
}

export const tagLabel = (text: TagText): string => (typeof text === "string" ? text : (text.en ?? ""));

export function tagPress({ gaEnabled, gaText }: Tagged): void {
  if (!gaEnabled || !gaText) return;
  try {
    hostFunctions.tagClick(tagLabel(gaText));
  } catch {
    // The press has to work even if analytics fails.
  }
}
