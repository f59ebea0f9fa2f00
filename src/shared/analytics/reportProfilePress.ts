import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { trackReadMyProfile } from "./actions/analyticsEvents";

/** Reports that the customer has pressed their picture or name, on any screen. */
export function reportProfilePress(pressed: "avatar" | "name"): void {
  store.dispatch({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "myprofile",
      eventCategory: "profile",
      eventAction: pressed,
      eventLabel: ScreenIdStack.getCurrentScreenId(),
    },
  });
  trackReadMyProfile(pressed);
}
