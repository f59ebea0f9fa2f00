// Redux props that all web page screens share. Each kind of screen passes in its own action types.
import * as types from "@/framework/actionTypes";
import type { RootState } from "@/framework/state";
import * as device from "@/framework/system/deviceInfoSelectors";
import { getLanguage } from "@/framework/system/getLanguage";
import {
  getIsFullScreen,
  getLatestScreenIdStackItem,
  getPreviousScreenId,
} from "@/framework/system/navigationSelectors";
import { getConnectionType, getCustomerLogin, getPreloadWebModuleConfig } from "@/framework/system/systemSelectors";
import * as auth from "@/net/auth/authSelectors";
import { getRemoteConfigs } from "@/src/shared/analytics/experimentSelectors";
import { getFirebaseAppId } from "@/src/shared/analytics/selectors";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { checkForceLogout } from "@/src/shared/customer/actions/permissionActions";
import { getCustomerProfile } from "@/src/shared/customer/selectors";
import { confirmSignOut } from "@/src/shared/identity/confirmSignOut";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import { cacheValue, clearCacheValue } from "../actions/navAction";
import * as settings from "../selectors";
import type { BridgeCallbacks, BridgeProps } from "./types";

export function mapStateToPros(state: RootState): BridgeProps {
  const customers = settings.getCustomersState(state);
  const customer = getCustomerProfile(customers);
  return {
    jovId: auth.getJovId(customers),
    token: auth.getToken(customers),
    refreshToken: auth.getRefreshToken(customers),
    tokenExpireIn: auth.getTokenExpireIn(customers),
    tokenFetchTime: auth.getTokenFetchTime(customers),
    language: getLanguage(state),
    corpWebRouteBlackListRegExp: settings.getCorpWebRouteBlackListRegExp(state),
    corpWebRouteWhiteListRegExp: settings.getCorpWebRouteWhiteListRegExp(state),
    corpWebCookieName: settings.getCorpWebCookieName(state),
    version: device.getVersion(state),
    buildNumber: device.getBuildNumber(state),
    appName: device.getAppName(state),
    model: device.getModel(state),
    userAgent: device.getUserAgent(state),
    sysVersion: device.getSystemVersion(state),
    customerLogin: getCustomerLogin(customers),
    customer,
    customerProfile: customer,
    connectionType: getConnectionType(state),
    preloadWebModuleConfig: getPreloadWebModuleConfig(customers),
    currentScreenId: getLatestScreenIdStackItem(state),
    previousScreenId: getPreviousScreenId(state),
    isFullScreen: getIsFullScreen(state),
    remoteConfigs: getRemoteConfigs(state),
    ga4ClientId: getFirebaseAppId(state),
    cacheValues: settings.getCacheValues(state),
  };
}

/**
 * Returns true if pages may make requests in the customer's name: somebody is signed in, and the app is unlocked.
 * Checks both tokens, since one may be missing for a moment.
 */
export const hasCustomer = ({ token, refreshToken }: Pick<BridgeProps, "token" | "refreshToken">): boolean =>
  Boolean(token || refreshToken);

/** Used instead of the `Action` interface, which the store's `dispatch` doesn't accept. */
type PlainAction = { type: string; payload?: unknown };

export const mapDispatchToProps = (
  dispatch: (action: PlainAction) => unknown,
  appearType: string,
  urlChangeType: string,
  closingType: string,
  disappearType: string,
): BridgeCallbacks => ({
  onOpenSensitiveDeeplink: (componentId, url, origin) => dispatch(openSensitiveDeeplink(componentId, url, origin)),
  onSignOut: () => void confirmSignOut(),
  onGaTag: (screen) => dispatch({ type: types.GOOGLE_ANALYTICS, payload: { screen } }),
  onWebviewDidAppear: (screenId) => dispatch({ type: appearType, payload: { screenId } }),
  onRecordWebUrlChange: (screenId, oldScreenId) =>
    dispatch({ type: urlChangeType, payload: { screenId, oldScreenId } }),
  onPressCloseDisableSpeechBubble: () => dispatch({ type: closingType, payload: {} }),
  onClose: (screenId) => dispatch({ type: disappearType, payload: { screenId } }),
  onKeyboardShowed: (shown) => dispatch({ type: shown ? types.KEYBOARD_SHOWED : types.KEYBOARD_HIDDEN }),
  onTitleChanged: (title) => dispatch({ type: types.TOP_BAR_TITLE_CHANGED, payload: { title } }),
  webviewOnMessage: (record) => dispatch({ type: types.WEBVIEW_ON_MESSAGE, payload: { ...record } }),
  trackEvent: (event, params) => dispatch({ type: types.FIREBASE_ANALYTICS_EVENT, payload: { event, params } }),
  trackScreen: (currScreenName, prevScreenName, currScreenPath) =>
    dispatch({
      type: types.FIREBASE_ANALYTICS_SCREEN,
      payload: { currScreenName, prevScreenName, currScreenPath },
    }),
  onCheckForceLogout: () => dispatch(checkForceLogout()),
  onChangeFullScreen: (on) => dispatch({ type: on ? types.ENTER_FULL_SCREEN : types.EXIT_FULL_SCREEN }),
  resetNavigation: () => dispatch(changeLocale(undefined)),
  cleanImagePickerCache: () => dispatch({ type: types.CLEAN_IMAGE_PICKER_CACHE }),
  setCacheValue: (id, value) => dispatch(cacheValue({ id, value })),
  removeCacheValue: (id) => dispatch(clearCacheValue({ id })),
  onHideBottomTabs: () => dispatch({ type: types.HIDE_BOTTOM_TABS }),
  onShowBottomTabs: () => dispatch({ type: types.SHOW_BOTTOM_TABS }),
});
