import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { trackPartnerAndChatbot } from "@/src/shared/analytics/actions/analyticsEvents";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { deepLinkToPolicyList } from "./actions/deepLinkActions";
import { updateMuleWebinarRedDot } from "./actions/webinarActions";

/** Matches all links that the list of policies handles. */
const policyList = /vimo-home\/mypolic/i;

/** Opens the service of a pressed icon, and removes the icon's red dot. */
export function pressServiceIcon(
  componentId: string,
  { id, link, title }: { id: string; link: string; title: string },
) {
  store.dispatch({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "trackEvent",
      eventCategory: "chatbot and partners",
      eventAction: title,
      eventLabel: ScreenIdStack.getCurrentScreenId(),
    },
  });
  trackPartnerAndChatbot(title);

  if (policyList.test(link)) store.dispatch(deepLinkToPolicyList(componentId, link, "app"));
  else openIfPossible(link);

  store.dispatch(updateReadState(getNewReadStateObj(id, true)));
  store.dispatch(updateMuleWebinarRedDot(id));
}
