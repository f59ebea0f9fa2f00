// Reads configured texts. They are either the same for all languages, or have a version for each.
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { stringFormatter } from "./stringFormatter";

export type MultiLanguageText = string | Readonly<Record<string, string>>;

/** Returns "" if there's no text in this language. Doesn't fall back to English. */
export function resolveMultiLangStringByLang(value: MultiLanguageText | null | undefined, language: string): string {
  if (!value) return "";
  if (typeof value === "string") return stringFormatter(value, { language });
  return Object.hasOwn(value, language) ? (value[language] ?? "") : "";
}

export const resolveMultiLangStringByState = (
  selector: (state: RootState) => MultiLanguageText | null | undefined,
  state: RootState,
): string => resolveMultiLangStringByLang(selector(state), getLanguage(state));
