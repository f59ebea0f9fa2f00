import { emptyList, emptyRecord } from "@/framework/empty";
import { actionRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import type { ChatConfig, OverlayState } from "./types";

const overlay = (state: RootState): Partial<OverlayState> => state["live-chat-button"]?.overlay ?? emptyRecord;
const config = (state: RootState): ChatConfig => state["live-chat-button"]?.config ?? emptyRecord;

export const getNumOfBottomTabs = (state: RootState): number => overlay(state).numOfBottomTabs ?? 0;
export const getSelectedTabIndex = (state: RootState): number => overlay(state).selectedTabIndex ?? 0;
export const getHomeAppeared = (state: RootState): boolean => overlay(state).homeAppeared ?? false;
export const getHideChatbotIcon = (state: RootState): boolean => overlay(state).hideChatbotIcon ?? false;
const getKeyboardShown = (state: RootState): boolean => overlay(state).keyboardShown ?? false;
export const getUserOffsetX = (state: RootState): number => overlay(state).userOffsetX ?? 0;
export const getUserOffsetY = (state: RootState): number => overlay(state).userOffsetY ?? 0;

/** Returns false while the keyboard is open, since it covers the tab bar. */
export const getShowBottomTabs = (state: RootState): boolean =>
  !getKeyboardShown(state) && (overlay(state).showBottomTabs ?? false);

export const getChatbotBottomTab = (state: RootState) => config(state).ui?.bottomTab?.screens;
export const getChatbotServiceEnabled = (state: RootState): boolean => Boolean(getChatbotBottomTab(state)?.length);
export const getChatbotUrl = (state: RootState) => config(state).chatbotUrl ?? "";

/** Returns the previous tab, but never the chat, which the customer has closed. */
export function getUnselectedTabIndex(state: RootState): number {
  const { leftTabs = emptyList, selectedTabIndex, numOfBottomTabs = 0 } = overlay(state);
  const chat = getChatbotServiceEnabled(state) ? numOfBottomTabs - 1 : -1;
  return leftTabs.findLast((tab) => tab !== selectedTabIndex && tab !== chat) ?? 0;
}

export const getSendingChatbotInjectMessage = (state: RootState) => config(state).sendingChatbotInjectMessage;
export const getVimoPhoto = (state: RootState): string => config(state).vimoPhoto ?? "";
export const getLiveChatDeepLink = (state: RootState) => actionRegistry.getActionByName("getLiveChatDeepLink")?.(state);
