// Decides when the customer's token has to be renewed.
import { store } from "@/framework/store/storeIndex";
import { getToken, getTokenExpireIn, getTokenFetchTime } from "./authSelectors";
import { getRefreshTokenAfter } from "./loginConfigSelectors";

/**
 * Returns Infinity if the time is unknown. A time in the future counts by its distance from now, since the phone's
 * clock may have been changed.
 */
export function ageInSeconds(fetchTime: string | null): number {
  const age = Math.trunc(Math.abs(Date.now() - Date.parse(fetchTime ?? "")) / 1000);
  return Number.isNaN(age) ? Number.POSITIVE_INFINITY : age;
}

const age = () => ageInSeconds(getTokenFetchTime(store.getState()));

/** Returns true if the token is so close to its end that requests must not use it any more. */
export function tokenExpired(): boolean {
  const expiresIn = getTokenExpireIn(store.getState());
  return expiresIn !== 0 && age() > 0.9 * expiresIn;
}

/** Returns true if requests can use the token, even if its renewal is due. */
export const isTokenValid = (): boolean => getToken(store.getState()) !== "" && !tokenExpired();

export function tokenRefreshRequired(): boolean {
  const state = store.getState();
  return getToken(state) === "" || tokenExpired() || age() > getRefreshTokenAfter(state);
}
