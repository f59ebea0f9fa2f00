import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { trackClickCtaButton, trackMembershipCompletion } from "@/src/shared/analytics/actions/analyticsEvents";

/** Reports to analytics that the customer has agreed to the terms. */
export function reportMembership(): void {
  const payload = { event: "trackEvent", eventCategory: "enrolment", eventAction: "membership complete" };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackMembershipCompletion();
}

/** Reports to analytics which button of the introduction the customer has pressed. */
export function reportIntroPress(label: string): void {
  const payload = {
    event: "navigationOverlayClicked",
    eventCategory: "navigation overlay",
    eventAction: "click",
    eventLabel: `Jov Goal Campaign Intro Screen - ${label}`,
  };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackClickCtaButton(label);
}
