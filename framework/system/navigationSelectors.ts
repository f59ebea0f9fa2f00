// Returns the visible screen, its title and its tab.
import { emptyList } from "../empty";
import type { RootState } from "../state";
import type { NavigationState } from "./types";

const navigation = (state: RootState): Partial<NavigationState> | undefined => state.system?.navigation;

export const getTopBarTitle = (state: RootState): string => navigation(state)?.topBarTitle ?? "";
export const getTabList = (state: RootState): readonly string[] => navigation(state)?.tabList ?? emptyList;
export const getShowBackdrop = (state: RootState): boolean => navigation(state)?.showBackdrop ?? false;
export const getShowTabs = (state: RootState): boolean => navigation(state)?.showTabs ?? false;

/** Returns the id of the front screen. Prefer `frontScreenId`, which changes earlier. */
export const getComponentId = (state: RootState): string => navigation(state)?.componentId ?? "";

/** Returns the path of the last screen view. */
export const getCurrentScreenId = (state: RootState): string => navigation(state)?.screenId ?? "";

/** Returns the screen or web page that opened last and is still open. */
export const getLatestScreenIdStackItem = (state: RootState): string => navigation(state)?.screenIdStack?.at(-1) ?? "";
export const getPreviousScreenId = (state: RootState): string => navigation(state)?.previousScreenId ?? "";
export const getIsFullScreen = (state: RootState): boolean => navigation(state)?.isFullScreen ?? false;
export const getIsTurnOnAppUpdatePage = (state: RootState): boolean =>
  navigation(state)?.isTurnOnAppUpdatePage ?? false;
export const getIsSwitchingTabs = (state: RootState): boolean => navigation(state)?.isSwitchingTabs ?? false;

/** Returns 0 for a module without a tab. */
export const getTabIndexByModule = (state: RootState, moduleName: string): number =>
  Math.max(getTabList(state).indexOf(moduleName), 0);
