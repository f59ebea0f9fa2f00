// Operations that features can call by name, through `actionRegistry`.
import type { NamedOperations } from "@/framework/state";
import * as caches from "@/framework/system/configCaches";
import { getLanguage } from "@/framework/system/getLanguage";
import * as modules from "@/framework/system/moduleConfigSelectors";
import * as navigation from "@/framework/system/navigationSelectors";
import * as config from "@/framework/system/systemConfigSelectors";
import * as system from "@/framework/system/systemSelectors";
import { withAppUpdate } from "./components/withAppUpdate";
import { withDeepLink } from "./components/withDeepLink";
import { withNetworkError } from "./components/withNetworkError";
import { withSystemConfig } from "./components/withSystemConfig";
import { onUpdateSystemIsConnected } from "./updateIsConnected";

export const operations = {
  wrapNetworkErrorHOC: withNetworkError,
  wrapAppUpdateHOC: withAppUpdate,
  wrapSystemConfigHOC: withSystemConfig,
  wrapDeepLinkHOC: withDeepLink,
  onUpdateSystemIsConnected,
};

export const operationsForOthers: Partial<NamedOperations> = {
  getReqHeaderXRequestedWith: config.getReqHeaderXRequestedWith,
  getFetchTime: system.getFetchTime,
  getDeepLink: system.getDeepLink,
  getModuleUiBottomTabScreens: modules.getModuleUiBottomTabScreens,
  getModuleUiBottomTabHomeScreens: modules.getModuleUiBottomTabHomeScreens,
  getModules: modules.getModules,
  getAppStartError: modules.getAppStartError,
  getTabIndexByModule: navigation.getTabIndexByModule,
  getLatestScreenIdStackItem: navigation.getLatestScreenIdStackItem,
  getPreviousScreenId: navigation.getPreviousScreenId,
  getForegroundTime: system.getForegroundTime,
  getAvators: system.getAvators,
  getSpeechBubbleList: system.getSpeechBubbleList,
  getClosedSpeechBubble: system.getClosedSpeechBubble,
  getFetchedClosedSpeechBubbleCustState: system.getFetchedClosedSpeechBubbleCustState,
  getIsSwitchingTabs: navigation.getIsSwitchingTabs,
  getIsFullScreen: navigation.getIsFullScreen,
  ...caches,
  getFeatureLobList: system.getPostLoginFeatureList,
  getUserConfig: system.getPostLoginModuleConfig,
  getTabs: system.getTabs,
  getUserConfigVersion: system.getPostLoginModuleConfigVersion,
  getCurrentScreenId: navigation.getCurrentScreenId,
  getLanguage,
};
