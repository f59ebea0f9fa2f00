import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { trackClickBanner } from "@/src/shared/analytics/actions/analyticsEvents";

/** Tells analytics what the customer does with a banner, by its text and the name of its page. */
export function reportBanner(action: "display" | "click" | "close", text: string, eventLabel: string): void {
  const eventAction = `${action} - EB - ${text}`;
  const payload = { event: "clickBanner", eventCategory: "banner - EB", eventAction, eventLabel };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackClickBanner("EB", action, "EB", text);
}
