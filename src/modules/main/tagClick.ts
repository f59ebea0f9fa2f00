import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { trackClickCtaButton } from "@/src/shared/analytics/actions/analyticsEvents";
import { recordPreviousScreen } from "@/src/shared/analytics/actions/configActions";

/** What is reported of every press that asks for it. */
export function tagClick(text = ""): void {
  const screenId = ScreenIdStack.getCurrentScreenId();
  store.dispatch({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: { event: "clickCTAButton", eventCategory: "button", eventAction: text, eventLabel: screenId },
  });
  store.dispatch(recordPreviousScreen({ label: text, screenId }));
  trackClickCtaButton(text);
}
