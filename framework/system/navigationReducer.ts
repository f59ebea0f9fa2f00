// Stores the visible screens and web pages, and a stack of page ids for each tab.
import { createReducer, type Draft } from "@reduxjs/toolkit";
import { isEqual } from "es-toolkit/predicate/isEqual";
import {
  CLEAR_PERSISTED_DATA,
  CLEAR_PERSISTED_DATA_FOR_REINSTALL,
  ENTER_FULL_SCREEN,
  EXIT_FULL_SCREEN,
  HIDE_BACKDROP,
  IS_TURN_OFF_APP_UPDATE_PAGE,
  IS_TURN_ON_APP_UPDATE_PAGE,
  USER_CHANGE_LOCALE,
} from "../actionTypes";
import { webviewClosing, webviewDidAppear, webviewDidDisappear, webviewOnUrlChange } from "../sharedActions";
import { setTabList } from "./appActions";
import { NavigationInitialState } from "./initialStates";
import { isFilled } from "./isFilled";
import { bottomTabSelected, reportScreenView, showBackdrop, topBarTitleChanged } from "./stateActions";
import { navChangeComponentId, navComponentDidAppear, navComponentDidDisappear } from "./systemActions";
import type { NavigationState } from "./types";

type State = Draft<NavigationState>;
interface ScreenAction {
  payload: { screenId: string };
}

/**
 * Returns the page id for a tab's stack. Returns undefined for screens that only contain web pages, because these have
 * ids of their own.
 */
function tabPageId(screenId: string | undefined): string | undefined {
  const id = screenId?.split("/Connect(")[0]?.toLowerCase();
  return id && !id.endsWith("/webview") ? id : undefined;
}

const selectedStack = (state: State): string[] | undefined => state.newScreenIdStackByTab[state.selectedTabIndex];

function refreshPreviousScreen(state: State) {
  if (state.tabListLength !== undefined && state.selectedTabIndex >= state.tabListLength) return;
  state.previousScreenId = selectedStack(state)?.at(-1) ?? "";
}

function pushOnTab(state: State, id: string) {
  const stack = selectedStack(state) ?? [];
  if (stack.at(-1) !== id) state.newScreenIdStackByTab[state.selectedTabIndex] = [...stack, id];
  refreshPreviousScreen(state);
}

function removeFromTab(state: State, screenId: string | undefined) {
  const id = tabPageId(screenId);
  if (!id) return;
  const stack = selectedStack(state);
  const at = stack?.indexOf(id) ?? -1;
  if (at >= 0) stack?.splice(at, 1);
  refreshPreviousScreen(state);
}

/**
 * Adds the last reported screen view to the selected tab's stack if that's empty, as in tabs that begin with a web
 * page. Ignores the view if it belongs to another tab.
 */
function seedTab(state: State) {
  state.isSwitchingTabs = false;
  if (selectedStack(state)?.at(-1)) return;
  const moduleName = state.tabList[state.selectedTabIndex];
  if (moduleName && state.screenId.startsWith(`${moduleName}/`)) pushOnTab(state, state.screenId);
}

function appear(state: State, { payload: { screenId } }: ScreenAction) {
  if (!screenId) return;
  state.screenIdStack.push(screenId);
  const id = tabPageId(screenId);
  if (id) pushOnTab(state, id);
  seedTab(state);
}

/** `screenId` is the registered name here, which is only a part of the stored path. */
function disappear(state: State, { payload: { screenId } }: ScreenAction) {
  if (!screenId) return;
  const stack = state.screenIdStack;
  const gone = stack.findLast((entry) => entry.includes(screenId) || screenId.includes(entry));
  if (gone !== undefined) stack.splice(stack.indexOf(gone), 1);
  removeFromTab(state, screenId);
}

export const navigationReducer = createReducer(NavigationInitialState, (builder) => {
  for (const type of [CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL]) {
    builder.addCase(type, () => NavigationInitialState);
  }
  builder
    .addCase(USER_CHANGE_LOCALE, (state) => {
      state.newScreenIdStackByTab = {};
      state.selectedTabIndex = 0;
      state.unselectedTabIndex = null;
    })

    // Screens and pages
    .addCase(navChangeComponentId, (state, { payload }) => {
      state.componentId = payload.componentId;
    })
    .addCase(reportScreenView, (state, { payload }) => {
      if (payload.screen) state.screenId = payload.screen;
    })
    .addCase(navComponentDidAppear, appear)
    .addCase(webviewDidAppear, appear)
    .addCase(navComponentDidDisappear, disappear)
    .addCase(webviewDidDisappear, disappear)
    .addCase(webviewOnUrlChange, (state, { payload: { screenId, oldScreenId } }) => {
      if (!screenId) return;
      state.screenIdStack.splice(-1, 1, screenId);
      const id = tabPageId(screenId);
      if (id && oldScreenId) {
        removeFromTab(state, oldScreenId);
        pushOnTab(state, id);
      }
      seedTab(state);
    })

    // Tabs
    .addCase(setTabList, (state, { payload }) => {
      if (!isFilled(payload)) return;
      if (!isEqual(state.tabList, payload)) state.tabList = [...payload];
      state.tabListLength = payload.length;
    })
    .addCase(bottomTabSelected, (state, { payload }) => {
      if (payload.selectedTabIndex === state.selectedTabIndex) return;
      state.unselectedTabIndex = state.selectedTabIndex;
      state.selectedTabIndex = payload.selectedTabIndex;
    })
    .addCase(webviewClosing, (state) => {
      state.isSwitchingTabs = true;
    })

    // Parts around the screen
    .addCase(topBarTitleChanged, (state, { payload }) => {
      if (isFilled(payload)) state.topBarTitle = payload.title ?? "";
    })
    .addCase(showBackdrop, (state, { payload }) => {
      state.showBackdrop = true;
      state.showTabs = payload?.showTabs ?? false;
    })
    .addCase(HIDE_BACKDROP, (state) => {
      state.showBackdrop = false;
      state.showTabs = false;
    })
    .addCase(ENTER_FULL_SCREEN, (state) => {
      state.isFullScreen = true;
    })
    .addCase(EXIT_FULL_SCREEN, (state) => {
      state.isFullScreen = false;
    })
    .addCase(IS_TURN_ON_APP_UPDATE_PAGE, (state) => {
      state.isTurnOnAppUpdatePage = true;
    })
    .addCase(IS_TURN_OFF_APP_UPDATE_PAGE, (state) => {
      state.isTurnOnAppUpdatePage = false;
    });
});
