import { globalAppConfigs, type Language } from "../globalAppConfigs";
import type { RootState } from "../state";

/** The app has texts in these. */
export const isLanguage = (value: unknown): value is Language => value === "en" || value === "zh";

/** The device's language until the customer chose one. */
export function getLanguage(state: RootState): string {
  // The opening reads what was saved, whatever that is.
  const language = state.persistedReducer?.["vimo-profile"]?.language;
  return isLanguage(language) ? language : globalAppConfigs().deviceLanguage;
}
