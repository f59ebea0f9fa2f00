// The state of the tab bar: its tabs, and whether the bar and its chat button are visible.
import { createReducer, type UnknownAction } from "@reduxjs/toolkit";
import {
  APP_START_COMPLETED,
  BOTTOM_TAB_SELECTED,
  HOME_DID_APPEARED,
  HOME_DID_DISAPPEARED,
  KEYBOARD_HIDDEN,
  KEYBOARD_SHOWED,
} from "@/framework/actionTypes";
import * as own from "../actions/tabBarActions";
import type { OverlayState } from "../types";

const OverlayInitialState: OverlayState = {
  userOffsetX: 0,
  userOffsetY: 0,
  numOfBottomTabs: 0,
  selectedTabIndex: 0,
  leftTabs: [],
  homeAppeared: false,
  showBottomTabs: false,
  keyboardShown: false,
  hideChatbotIcon: false,
};

type TabAction = UnknownAction & { payload?: Partial<OverlayState> };

/** Each of these actions sets one field. */
const flags: Record<string, Partial<OverlayState>> = {
  [HOME_DID_APPEARED]: { homeAppeared: true },
  [HOME_DID_DISAPPEARED]: { homeAppeared: false },
  [KEYBOARD_SHOWED]: { keyboardShown: true },
  [KEYBOARD_HIDDEN]: { keyboardShown: false },
  [own.SHOW_BOTTOM_TABS]: { showBottomTabs: true },
  [own.HIDE_BOTTOM_TABS]: { showBottomTabs: false },
  [own.SHOW_CHATBOT_ICON]: { hideChatbotIcon: false },
  [own.HIDE_CHATBOT_ICON]: { hideChatbotIcon: true },
};

export const tabBarReducer = createReducer(OverlayInitialState, (builder) => {
  builder
    .addCase(own.fabUserOffsetUpdated, (state, { payload }) => {
      state.userOffsetX += payload?.x ?? 0;
      state.userOffsetY += payload?.y ?? 0;
    })
    .addCase(APP_START_COMPLETED, (state, { payload }: TabAction) => {
      Object.assign(state, { selectedTabIndex: 0, leftTabs: [] }, payload);
    })
    .addCase(BOTTOM_TAB_SELECTED, (state, { payload }: TabAction) => {
      const { selectedTabIndex: left, leftTabs } = state;
      if (payload?.selectedTabIndex === undefined || payload.selectedTabIndex === left) return;
      state.selectedTabIndex = payload.selectedTabIndex;
      state.leftTabs = [...leftTabs.filter((tab) => tab !== left), left];
    })
    .addMatcher(
      ({ type }) => Object.hasOwn(flags, type),
      (state, { type }) => {
        Object.assign(state, flags[type]);
      },
    );
});
