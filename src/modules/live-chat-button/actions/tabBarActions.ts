// The actions that change the tab bar's state. Features show and hide the bar with the actions of the same names in
// `framework/actionTypes.ts`. `tabBarSaga` then dispatches these, but only if there is a chat tab.
import { createAction } from "@reduxjs/toolkit";

/** The customer has dragged the floating chat button. The payload is the distance, in points. */
const FAB_USER_OFFSET_UPDATED = "app/live-chat-button/actions/configActions/FAB_USER_OFFSET_UPDATED";
export const fabUserOffsetUpdated = createAction<{ x?: number; y?: number }>(FAB_USER_OFFSET_UPDATED);

export const SHOW_BOTTOM_TABS = "app/live-chat-button/actions/configActions/SHOW_BOTTOM_TABS";
export const showBottomTabs = createAction(SHOW_BOTTOM_TABS);

export const HIDE_BOTTOM_TABS = "app/live-chat-button/actions/configActions/HIDE_BOTTOM_TABS";
export const hideBottomTabs = createAction(HIDE_BOTTOM_TABS);

export const SHOW_CHATBOT_ICON = "app/live-chat-button/actions/configActions/SHOW_CHATBOT_ICON";
export const showChatbotIcon = createAction(SHOW_CHATBOT_ICON);

export const HIDE_CHATBOT_ICON = "app/live-chat-button/actions/configActions/HIDE_CHATBOT_ICON";
export const hideChatbotIcon = createAction(HIDE_CHATBOT_ICON);
