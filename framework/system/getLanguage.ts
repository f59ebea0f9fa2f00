import { globalAppConfigs, type Language } from "../globalAppConfigs";
import type { RootState } from "../state";

/** "en" or "zh". The device's language until the customer chose one. */
export const getLanguage = (state: RootState): string =>
  state.persistedReducer?.["vimo-profile"]?.language ?? globalAppConfigs().deviceLanguage;

/** The app has texts in these. */
export const isLanguage = (value: unknown): value is Language => value === "en" || value === "zh";
