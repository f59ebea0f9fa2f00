import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { POLICY_NUMBER_PATTERN } from "./maskPN";
import type { AnalyticsConfig, ScreenNameMapping } from "./types";

const config = (state: RootState): AnalyticsConfig => state["google-analytics"]?.config ?? emptyRecord;

export const getAppId = (state: RootState): string => config(state).appId ?? "";
export const getFirebaseAppId = (state: RootState): string => config(state).firebaseAppId ?? "";
/** The insurer's other services call this the client id. */
export const getClientId = getFirebaseAppId;
export const getFirebaseInstallationToken = (state: RootState): string => config(state).firebaseFcmToken ?? "";
export const getPreviousScreen = (state: RootState) => config(state).gaPreviousScreen ?? emptyRecord;
export const getScreenNameMapping = (state: RootState): ScreenNameMapping =>
  config(state).screenNameMapping ?? emptyRecord;
export const getMaskPnPattern = (state: RootState): string => config(state).maskPnPattern ?? "";

function isPattern(text: string): boolean {
  try {
    return Boolean(new RegExp(text));
  } catch {
    return false;
  }
}

/**
 * Returns the server's pattern for policy numbers, or the built-in one if the server's is missing or invalid. After a
 * sign-out, the server's is always missing.
 */
export function getPolicyNumberPattern(state: RootState): string {
  const { maskPnPattern } = config(state);
  return typeof maskPnPattern === "string" && isPattern(maskPnPattern) ? maskPnPattern : POLICY_NUMBER_PATTERN;
}
