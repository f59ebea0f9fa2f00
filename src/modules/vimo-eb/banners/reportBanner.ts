import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { trackClickBanner } from "@/src/shared/analytics/actions/analyticsEvents";

/**
 * Reports to analytics that a banner was shown, pressed or closed. `text` identifies the banner, `eventLabel` its page.
 */
export function reportBanner(action: "display" | "click" | "close", text: string, eventLabel: string): void {
  const eventAction = `${action} - EB - ${text}`;
  const payload = { event: "clickBanner", eventCategory: "banner - EB", eventAction, eventLabel };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackClickBanner("EB", action, "EB", text);
}
