// Decides what the tab bar shows. Every screen has a copy of the bar, so these selectors return simple values: a copy
// only renders again if one of them changes.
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

/** Returns the index of the last tab, which is the chat if the configuration has one. */
export const getOverlayButtonTabIndex = (state: RootState): number => (getNumOfBottomTabs(state) ?? 0) - 1;

/** Removes the chat tab. If the configuration has no chat, the last tab belongs to another feature and stays. */
export const withoutChat = (tabs: readonly BottomTabItem[]): readonly BottomTabItem[] =>
  tabs.at(-1)?.moduleName === "live-chat-button" ? tabs.slice(0, -1) : tabs;

// ---- dots and badges ----

/** Returns true if the tab has something that the customer hasn't seen. */
export const hasUnseenContent = (state: RootState, moduleName: string): boolean =>
  getReadStateIsLoaded(state) && isShowRedDot(moduleName);

export const hasRedDot = (state: RootState, { enableRedDot, moduleName }: BottomTabItem): boolean =>
  enableRedDot && hasUnseenContent(state, moduleName);

/**
 * Returns true if the customer has opened the inbox's tab before. Older app versions stored only the tab's id, not an
 * object.
 */
const clickedNotificationTabBefore = (readStates: readonly ReadStateEntry[]): boolean =>
  readStates.some((entry) =>
    typeof entry === "string" ? entry === "sfmc-push" : entry.id === "sfmc-push" && Boolean(entry.clickCount),
  );

/**
 * Returns true if the number of unread messages is known. If notifications are allowed, it's unknown until the inbox
 * has been loaded.
 */
const isCountKnown = (state: RootState): boolean =>
  !getPermissionAllowNotification(state) || getIsInboxMessageFetchedOnce(state);

/**
 * Returns true if the inbox has a badge although nothing in it is unread. It has one until the first visit, so that the
 * customer finds it.
 */
export const hasInvitingBadge = (state: RootState, { enableNotiDot }: BottomTabItem): boolean =>
  enableNotiDot &&
  isCountKnown(state) &&
  getSfmcInboxUnread(state) === 0 &&
  getReadStateIsLoaded(state) &&
  !clickedNotificationTabBefore(getReadState(state));

/** Returns the number of unread messages, or 1 if the badge only invites the customer. 0 means no badge. */
export function getBadgeCount(state: RootState, tab: BottomTabItem): number {
  if (hasInvitingBadge(state, tab)) return 1;
  return tab.enableNotiDot && isCountKnown(state) ? getSfmcInboxUnread(state) : 0;
}
