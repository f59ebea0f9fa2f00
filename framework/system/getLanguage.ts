import { globalAppConfigs, type Language } from "../globalAppConfigs";
import type { RootState } from "../state";

/** Returns true for languages in which the app has texts. */
export const isLanguage = (value: unknown): value is Language => value === "en" || value === "zh";

/** Returns the device's language until the customer has chosen one. */
export function getLanguage(state: RootState): string {
  // `BeforeLoginSkeleton` reads the saved state unchecked, so the value may be anything.
  const language = state.persistedReducer?.["vimo-profile"]?.language;
  return isLanguage(language) ? language : globalAppConfigs().deviceLanguage;
}
