// Configured texts: one text for all languages, or one per language.
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { stringFormatter } from "./stringFormatter";

export type MultiLanguageText = string | Readonly<Record<string, string>>;

/** A language without a text gives the empty one: here nothing falls back to English. */
export function resolveMultiLangStringByLang(value: MultiLanguageText | null | undefined, language: string): string {
  if (!value) return "";
  if (typeof value === "string") return stringFormatter(value, { language });
  return Object.hasOwn(value, language) ? (value[language] ?? "") : "";
}

export const resolveMultiLangStringByState = (
  selector: (state: RootState) => MultiLanguageText | null | undefined,
  state: RootState,
): string => resolveMultiLangStringByLang(selector(state), getLanguage(state));
