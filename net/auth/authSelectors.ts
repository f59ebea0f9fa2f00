// Selectors for the stored tokens, with defaults for missing fields.
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { AdditionalAccessToken, StoredTokens } from "./types";

const stored = (state: RootState): Partial<StoredTokens> => state.persistedReducer?.auth ?? emptyRecord;

export function getToken(state: RootState): string {
  return stored(state).token ?? "";
}

export function getRefreshToken(state: RootState): string {
  return stored(state).refreshToken ?? "";
}

export function getTokens(state: RootState): readonly string[] {
  return stored(state).tokens ?? emptyList;
}

export function getTokenFetchTime(state: RootState): string | null {
  const { fetchTime = "2000-01-01T01:01:01Z" } = stored(state);
  return fetchTime;
}

/** In seconds, or 0 if the lifetime isn't known. */
export function getTokenExpireIn(state: RootState): number {
  return stored(state).expiresIn ?? 900;
}

export function getRefreshTokenExpireIn(state: RootState): number {
  return stored(state).refreshTokenExpiresIn ?? 90 * 24 * 60 * 60;
}

export function getAdditionalAccessTokens(state: RootState): readonly AdditionalAccessToken[] {
  return stored(state).additionalAccessTokens ?? emptyList;
}

/** The customer's id. */
export function getJovId(state: RootState): string {
  return stored(state).jovId ?? "";
}

/** Returns true if a customer is signed in, even while their expired token is being renewed. */
export function getIsLogin(state: RootState): boolean {
  return Boolean(getToken(state) || getRefreshToken(state));
}
