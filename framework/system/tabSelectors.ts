// The chat feature stores the state of the tab bar. While it isn't loaded, these return undefined.
import { actionRegistry } from "../registries";
import type { RootState } from "../state";

export const getNumOfBottomTabs = (state: RootState) => actionRegistry.getActionByName("getNumOfBottomTabs")?.(state);
export const getSelectedTabIndex = (state: RootState) => actionRegistry.getActionByName("getSelectedTabIndex")?.(state);
export const getUnselectedTabIndex = (state: RootState) =>
  actionRegistry.getActionByName("getUnselectedTabIndex")?.(state);
export const getShowBottomTabs = (state: RootState) => actionRegistry.getActionByName("getShowBottomTabs")?.(state);
export const getHideChatbotIcon = (state: RootState) => actionRegistry.getActionByName("getHideChatbotIcon")?.(state);
