// The actions that the system's root saga handles.
import * as types from "@/framework/actionTypes";
import { FETCH_SYSTEM_STATUS_REQUEST } from "@/framework/system/appActions";
import {
  DEEPLINK_TO_DEEPLINK,
  DEEPLINK_TO_PRELOGIN_BANNER,
  DEEPLINK_TO_QUEUE_IT,
} from "@/framework/system/deepLinkActions";
import * as system from "@/framework/system/systemActions";
import { CACHE_PRE_LOGIN, CACHE_SYSTEM_STATUS } from "@/src/shared/identity/actions/authActions";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import type { Handler } from "@/src/utils/guarded";
import { appInit } from "./appInit";
import { appStart, appStartFailureSaga } from "./appStart";
import { beforeLoginRedirect } from "./beforeLoginRedirect";
import { checkSensitiveLink, watchProcessDeepLinkSaga } from "./deepLinks";
import { deeplinkEntry } from "./deeplinkEntry";
import { loadDeviceInfo, loadDeviceNetworkInfo } from "./deviceInfo";
import { appBecomeForeground } from "./foreground";
import * as housekeeping from "./housekeeping";
import { watchDeepLinkEventSaga, watchDynamicLinksSaga, watchReturnsSaga } from "./linkEvents";
import * as overlays from "./overlays";
import { cachePreLoginSaga } from "./preLoginConfig";
import { signOut } from "./signOut";
import { deeplinkToPreloginBanner, fallbackToSystemDeelink } from "./systemLinks";
import { cacheSystemStatusSaga, fetchSystemStatusSaga } from "./systemStatus";
import { changeLocaleSaga, loadUserConfig } from "./userConfig";

/** Each of these actions can show or hide the loading overlay. */
const loadingFlags = [
  system.NAV_COMPONENT_DID_APPEAR,
  system.SET_IS_AUTO_REDIRECTING,
  system.SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT,
  system.SET_IS_PERFORMING_DEEPLINK_TO_DEEPLINK,
  system.SET_IS_QUEUE_IT_WEBVIEW_OPENED,
  system.SET_IS_QUEUE_IT_SILENT,
  types.IS_TURN_ON_APP_UPDATE_PAGE,
  types.IS_TURN_OFF_APP_UPDATE_PAGE,
];

/** The handlers of single actions. A new action cancels its handler if that is still busy with the last one. */
export const latestHandlers: readonly [trigger: string | string[], handler: Handler][] = [
  // Launch, start and configuration
  [types.APP_INIT, appInit],
  [types.APP_START, appStart],
  [types.SIGN_OUT_COMPLETED, appStart],
  [types.START_APP_FAILURE, appStartFailureSaga],
  [FETCH_SYSTEM_STATUS_REQUEST, fetchSystemStatusSaga],
  [CACHE_SYSTEM_STATUS, cacheSystemStatusSaga],
  [CACHE_PRE_LOGIN, cachePreLoginSaga],

  // The phone
  [types.LOAD_DEVICE_INFO, loadDeviceInfo],
  [system.UPDATE_SYSTEM_IS_CONNECTED, loadDeviceNetworkInfo],
  [types.APP_STATE_FOREGROUND, appBecomeForeground],

  // Flows that open something
  [types.BEFORE_LOGIN_REDIRECT, beforeLoginRedirect],
  [types.LOAD_USER_CONFIG, loadUserConfig],
  [types.USER_CHANGE_LOCALE, changeLocaleSaga],
  [DEEPLINK_TO_DEEPLINK, deeplinkEntry],
  [DEEPLINK_TO_QUEUE_IT, fallbackToSystemDeelink],
  [DEEPLINK_TO_PRELOGIN_BANNER, deeplinkToPreloginBanner],
  [openSensitiveDeeplink.type, checkSensitiveLink],

  // Smaller jobs
  [types.APP_INIT_DONE, housekeeping.runLaunchHooks],
  [types.APP_START_COMPLETED, housekeeping.postAdvertisingId],
  [types.APP_START_COMPLETED, housekeeping.cleanImagePickerCache],
  [types.CLEAN_IMAGE_PICKER_CACHE, housekeeping.cleanImagePickerCache],
  [types.HOME_PAGE_LOADED, housekeeping.loadPagoraAvators],
  [types.OPEN_DEVICE_SETTINGS, housekeeping.openDeviceSettings],
  [types.FETCH_SUPPORT_INFO_REQUEST, housekeeping.fetchSupportInfo],
  [types.OPEN_SYSTEM_MESSAGE_OVERLAY, overlays.deeplinkToOpenSystemMessageOverlay],
  [types.CLOSE_SYSTEM_MESSAGE_OVERLAY, overlays.deeplinkToCloseSystemMessageOverlay],
  [loadingFlags, overlays.showOrHideFullScreenLoadingOverlay],
];

/**
 * These sagas wait for their actions themselves. They run without `guarded`, so an uncaught error would end the whole
 * root saga.
 */
export const watcherSagas = [
  signOut,
  watchDeepLinkEventSaga,
  watchDynamicLinksSaga,
  watchReturnsSaga,
  watchProcessDeepLinkSaga,
];
