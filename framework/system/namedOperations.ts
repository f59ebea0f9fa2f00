// The names of the system's selectors and caches in the action registry.
import type * as caches from "./configCaches";
import type { getLanguage } from "./getLanguage";
import type * as modules from "./moduleConfigSelectors";
import type * as navigation from "./navigationSelectors";
import type * as config from "./systemConfigSelectors";
import type * as system from "./systemSelectors";

declare module "@/framework/state" {
  interface NamedOperations {
    getReqHeaderXRequestedWith: typeof config.getReqHeaderXRequestedWith;
    getLanguage: typeof getLanguage;
    getFetchTime: typeof system.getFetchTime;
    getDeepLink: typeof system.getDeepLink;
    getForegroundTime: typeof system.getForegroundTime;
    getAvators: typeof system.getAvators;
    getSpeechBubbleList: typeof system.getSpeechBubbleList;
    getClosedSpeechBubble: typeof system.getClosedSpeechBubble;
    getFetchedClosedSpeechBubbleCustState: typeof system.getFetchedClosedSpeechBubbleCustState;
    getFeatureLobList: typeof system.getPostLoginFeatureList;
    /** Returns the customer's features and their settings. */
    getUserConfig: typeof system.getPostLoginModuleConfig;
    getTabs: typeof system.getTabs;
    getUserConfigVersion: typeof system.getPostLoginModuleConfigVersion;
    getModules: typeof modules.getModules;
    getModuleUiBottomTabScreens: typeof modules.getModuleUiBottomTabScreens;
    getModuleUiBottomTabHomeScreens: typeof modules.getModuleUiBottomTabHomeScreens;
    getAppStartError: typeof modules.getAppStartError;
    getTabIndexByModule: typeof navigation.getTabIndexByModule;
    getLatestScreenIdStackItem: typeof navigation.getLatestScreenIdStackItem;
    getPreviousScreenId: typeof navigation.getPreviousScreenId;
    getCurrentScreenId: typeof navigation.getCurrentScreenId;
    getIsSwitchingTabs: typeof navigation.getIsSwitchingTabs;
    getIsFullScreen: typeof navigation.getIsFullScreen;
    cachePreLogin: typeof caches.cachePreLogin;
    cachePostLogin: typeof caches.cachePostLogin;
    cacheSystemStatus: typeof caches.cacheSystemStatus;
    getCachedPreLogin: typeof caches.getCachedPreLogin;
    getCachedPostLogin: typeof caches.getCachedPostLogin;
    getCachedSystemStatus: typeof caches.getCachedSystemStatus;
    cleanCachePreLogin: typeof caches.cleanCachePreLogin;
    cleanCachePostLogin: typeof caches.cleanCachePostLogin;
    cleanCacheSystemStatus: typeof caches.cleanCacheSystemStatus;
  }
}
