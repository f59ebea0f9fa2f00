import { createAction } from "@reduxjs/toolkit";
import { dismissAllModals, findTab, returnToTab } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getModuleUiBottomTabScreens } from "@/framework/system/moduleConfigSelectors";
import { getIsUnlocked, getPassedPasscode, getPostLoginModuleConfig } from "@/framework/system/systemSelectors";

/** Returns true if the customer has entered the PIN only to open a single page. The tabs aren't there yet. */
const isOnSinglePage = (state: RootState): boolean => getIsUnlocked(state) && !getPassedPasscode(state);

/** Opens the home screen and then the tab, for customers on a single page without tabs. */
export const openTabAtHome = createAction<string>("app/OPEN_TAB_AT_HOME");

/** Returns true if the screen is the first one of a tab. This includes tabs that aren't there yet. */
export function isTab(screenId: string): boolean {
  const state = store.getState();
  const [moduleName = "", screenName = ""] = screenId.split("/");
  const atHome = getModuleUiBottomTabScreens(moduleName, getPostLoginModuleConfig(state));
  return findTab(screenId) >= 0 || (isOnSinglePage(state) && atHome.includes(screenName));
}

/**
 * Opens the first screen of a feature's tab, and closes everything above it. If the feature has no tab, opens the first
 * one. For customers on a single page without tabs, opens the home screen first.
 */
export function goToTab(name: string): void {
  const tab = findTab(name);
  if (tab < 0 && isOnSinglePage(store.getState())) {
    store.dispatch(openTabAtHome(name));
    return;
  }
  returnToTab(Math.max(tab, 0));
  dismissAllModals();
}
