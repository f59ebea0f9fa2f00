// Reports disclaimers and overlays to analytics.
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { trackAcceptDisclaimer } from "@/src/shared/analytics/actions/analyticsEvents";

interface GaEvent {
  event: string;
  eventCategory: string;
  eventAction: string;
  eventLabel: string;
}

const send = (payload: GaEvent) => store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });

/** Reports that the customer has agreed to a term, or has pressed a button that continues. */
export function reportAcceptance(disclaimerId: string): void {
  const eventLabel = `vimo-common/transitionModal/${disclaimerId}`;
  send({
    event: "acceptDisclaimer",
    eventCategory: "chatbot and partners",
    eventAction: "accept disclaimer",
    eventLabel,
  });
  trackAcceptDisclaimer(eventLabel);
}

export function reportClosedOverlay(eventAction: string, eventLabel: string): void {
  send({ event: "track event", eventCategory: "services introduction", eventAction, eventLabel });
}

export function reportCall(label: string, number: string): void {
  const eventAction = `call ${label} - ${number}`;
  send({ event: "track event", eventCategory: "contact us - Life", eventAction, eventLabel: "vimo-common/telList" });
}
