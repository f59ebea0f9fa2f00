// When the customer's token has to be renewed.
import { store } from "@/framework/store/storeIndex";
import { getToken, getTokenExpireIn, getTokenFetchTime } from "./authSelectors";
import { getRefreshTokenAfter } from "./loginConfigSelectors";

/** The phone's clock may have been changed, so a time in the future counts by its distance. */
export function ageInSeconds(fetchTime: string | null): number {
  const age = Math.trunc(Math.abs(Date.now() - Date.parse(fetchTime ?? "")) / 1000);
  return Number.isNaN(age) ? Number.POSITIVE_INFINITY : age;
}

const age = () => ageInSeconds(getTokenFetchTime(store.getState()));

/** Whether the token is so close to its end that nothing should be sent with it. */
export function tokenExpired(): boolean {
  const expiresIn = getTokenExpireIn(store.getState());
  return expiresIn !== 0 && age() > 0.9 * expiresIn;
}

/** Whether there is a token to use, be it with a renewal due. */
export const isTokenValid = (): boolean => getToken(store.getState()) !== "" && !tokenExpired();

export function tokenRefreshRequired(): boolean {
  const state = store.getState();
  return getToken(state) === "" || tokenExpired() || age() > getRefreshTokenAfter(state);
}
