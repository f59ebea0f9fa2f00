// What the tab bar reads of the state. Every screen has a copy of the bar, so these give small values that stay
// equal while nothing changes for it.
import type { BottomTabItem } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { getIsTurnOnAppUpdatePage } from "@/framework/system/navigationSelectors";
import { getHideChatbotIcon, getNumOfBottomTabs, getShowBottomTabs } from "@/framework/system/tabSelectors";
import { getIsLogin } from "@/net/auth/authSelectors";
import { getChatbotServiceEnabled } from "@/src/modules/live-chat-button/selectors";
import {
  getIsInboxMessageFetchedOnce,
  getPermissionAllowNotification,
  getSfmcInboxUnread,
} from "@/src/modules/sfmc-push/selectors";
import { isShowRedDot } from "@/src/shared/customer/newMarks";
import { getReadState, getReadStateIsLoaded } from "@/src/shared/customer/selectors";
import type { ReadStateEntry } from "@/src/shared/customer/types";

export const isBarShown = (state: RootState): boolean =>
  Boolean(getShowBottomTabs(state)) && getIsLogin(state) && !getIsTurnOnAppUpdatePage(state);

export const isChatTabHidden = (state: RootState): boolean =>
  !getChatbotServiceEnabled(state) || (getHideChatbotIcon(state) ?? true);

/** The last tab is the chat's. */
export const getOverlayButtonTabIndex = (state: RootState): number => (getNumOfBottomTabs(state) ?? 0) - 1;

/** The configuration may have no chat. The last tab is another feature's then. */
export const withoutChat = (tabs: readonly BottomTabItem[]): readonly BottomTabItem[] =>
  tabs.at(-1)?.moduleName === "live-chat-button" ? tabs.slice(0, -1) : tabs;

// ---- what is new behind a tab ----

/** Whether the tab leads to something that the customer hasn't seen. */
export const isTabNew = (state: RootState, moduleName: string): boolean =>
  getReadStateIsLoaded(state) && isShowRedDot(moduleName);

export const hasRedDot = (state: RootState, { enableRedDot, moduleName }: BottomTabItem): boolean =>
  enableRedDot && isTabNew(state, moduleName);

/** Older records are the bare id. */
const clickedNotificationTabBefore = (readStates: readonly ReadStateEntry[]): boolean =>
  readStates.some((entry) =>
    typeof entry === "string" ? entry === "sfmc-push" : entry.id === "sfmc-push" && Boolean(entry.clickCount),
  );

/** With notifications allowed, the count isn't known before the inbox was read. */
const isCountKnown = (state: RootState): boolean =>
  !getPermissionAllowNotification(state) || getIsInboxMessageFetchedOnce(state);

/** Until the first visit an inbox without news has a badge, too, so that the customer finds it. */
export const isInboxInviting = (state: RootState, { enableNotiDot }: BottomTabItem): boolean =>
  enableNotiDot &&
  isCountKnown(state) &&
  getSfmcInboxUnread(state) === 0 &&
  getReadStateIsLoaded(state) &&
  !clickedNotificationTabBefore(getReadState(state));

/** 0 shows no badge. It counts what the customer finds behind the tab, or invites him with a 1. */
export function getBadgeCount(state: RootState, tab: BottomTabItem): number {
  if (isInboxInviting(state, tab)) return 1;
  return tab.enableNotiDot && isCountKnown(state) ? getSfmcInboxUnread(state) : 0;
}
