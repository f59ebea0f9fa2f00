import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { popToRoot, setCurrentTabIndex } from "@/framework/navigation/navigationService";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import type { BottomTabItem } from "@/framework/navigation/screenInfo";
import { onSwitchingTabs } from "@/framework/sharedActions";
import { store } from "@/framework/store/storeIndex";
import { getShowBackdrop, getShowTabs } from "@/framework/system/navigationSelectors";
import { getSelectedTabIndex } from "@/framework/system/tabSelectors";
import { openUrl } from "@/platform/links/links";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { hasUnseenContent } from "./bottomTabRules";
import { closeBackdrop } from "./closeBackdrop";

function open(componentId: string, { bottomTabTextOptions }: BottomTabItem, index: number): void {
  if (bottomTabTextOptions?.deepLinkUrl) openUrl(bottomTabTextOptions.deepLinkUrl);
  else if (index === (getSelectedTabIndex(store.getState()) ?? 0)) popToRoot(componentId);
  else setCurrentTabIndex(index);
}

/** Records that the customer has opened the tab, which removes its dot or badge. */
function markSeen({ moduleName, enableRedDot, enableNotiDot }: BottomTabItem): void {
  if (!(enableRedDot || enableNotiDot) || !hasUnseenContent(store.getState(), moduleName)) return;
  store.dispatch(updateReadState(getNewReadStateObj(moduleName, true, enableNotiDot ? 1 : undefined)));
}

/** `componentId` is the screen whose copy of the bar was pressed. */
export function pressTab(componentId: string, tab: BottomTabItem, index: number, label: string): void {
  const state = store.getState();
  store.dispatch(onSwitchingTabs());
  if (getShowBackdrop(state) && getShowTabs(state)) closeBackdrop();
  open(componentId, tab, index);
  markSeen(tab);
  store.dispatch({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "trackEvent",
      eventCategory: "navigation icon",
      eventAction: label,
      eventLabel: ScreenIdStack.getCurrentScreenId(),
    },
  });
}
