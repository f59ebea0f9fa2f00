import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { trackClickCtaButton } from "@/src/shared/analytics/actions/analyticsEvents";
import { recordPreviousScreen } from "@/src/shared/analytics/actions/configActions";

/** Reports a press to analytics. `text` is the button's `gaText`. */
export function tagClick(text = ""): void {
  const screenId = ScreenIdStack.getCurrentScreenId();
  store.dispatch({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: { event: "clickCTAButton", eventCategory: "button", eventAction: text, eventLabel: screenId },
  });
  store.dispatch(recordPreviousScreen({ label: text, screenId }));
  trackClickCtaButton(text);
}
