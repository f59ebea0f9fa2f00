import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { trackMembershipCompletion } from "@/src/modules/google-analytics/actions/analyticsEvents";

/** The customer has agreed to the terms. */
export function reportMembership(): void {
  const payload = { event: "trackEvent", eventCategory: "enrolment", eventAction: "membership complete" };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackMembershipCompletion();
}
