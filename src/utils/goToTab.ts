import { createAction } from "@reduxjs/toolkit";
import { dismissAllModals, findTab, returnToTab } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getModuleUiBottomTabScreens } from "@/framework/system/moduleConfigSelectors";
import { getIsUnlocked, getPassedPasscode, getPostLoginModuleConfig } from "@/framework/system/systemSelectors";

/** Whether the customer has entered his PIN for a single page. The tabs are at home. */
const isVisiting = (state: RootState): boolean => getIsUnlocked(state) && !getPassedPasscode(state);

/** Leads a visitor home, and then to the tab. */
export const openTabAtHome = createAction<string>("app/OPEN_TAB_AT_HOME");

/** Whether a screen is a tab's first one, if only once the customer is at home. */
export function isTab(screenId: string): boolean {
  const state = store.getState();
  const [moduleName = "", screenName = ""] = screenId.split("/");
  const atHome = getModuleUiBottomTabScreens(moduleName, getPostLoginModuleConfig(state));
  return findTab(screenId) >= 0 || (isVisiting(state) && atHome.includes(screenName));
}

/** Leads to the first screen of a tab, whatever lies over it. A feature without a tab leads to the first one. */
export function goToTab(name: string): void {
  const tab = findTab(name);
  if (tab < 0 && isVisiting(store.getState())) {
    store.dispatch(openTabAtHome(name));
    return;
  }
  returnToTab(Math.max(tab, 0));
  dismissAllModals();
}
