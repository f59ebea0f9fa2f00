// The analytics events of logins with the PIN, face or fingerprint. They never contain the digits.
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { getJovId } from "@/net/auth/authSelectors";
import { trackLoginFailure, trackLoginSuccess } from "@/src/shared/analytics/actions/analyticsEvents";
import { getClientId } from "@/src/shared/analytics/selectors";

export type LoginMethod = "passcode" | "biometric";

/**
 * Sends an event through the store. The functions below that also call a `track…` function report
 * the same login twice, by separate routes.
 */
function tag(eventAction: string, eventLabel: string): void {
  const payload = { event: "trackEvent", eventCategory: "account", eventAction, eventLabel };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
}

export function reportLogin(method: LoginMethod): void {
  tag("login success", method);
  trackLoginSuccess(method);
}

/**
 * Both routes get `reason` unchanged, so callers must pass a fixed text and no part of the entry.
 */
export function reportFailedLogin(reason: string): void {
  tag("login fail", reason);
  trackLoginFailure(reason);
}

/**
 * Reads both IDs from the store at the time of the call, so call it once they are there.
 */
export function reportLoginWithId(): void {
  const state = store.getState();
  tag("login success with id", `${getJovId(state)}, ${getClientId(state)}`);
}
