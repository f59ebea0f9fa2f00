// Actions for the connection, the visible screens, the PIN, the stored destination and the loading flags.
import { createAction } from "@reduxjs/toolkit";
import { APP_STATE_BACKGROUND, APP_STATE_FOREGROUND } from "../actionTypes";
import type { Avators, Destination } from "./types";

export const UPDATE_SYSTEM_IS_CONNECTED = "app/system/actions/systeActions/UPDATE_SYSTEM_IS_CONNECTED";
export const updateSystemIsConnected = createAction<boolean>(UPDATE_SYSTEM_IS_CONNECTED);

export const updateSystemConnectionType = createAction<string>(
  "app/system/actions/systeActions/UPDATE_SYSTEM_CONNECTION_TYPE",
);

/** The customer has postponed an advised upgrade. The payload is the local time as ISO text. */
export const cancelAppUpgrade = createAction<string>("app/system/actions/systeActions/USER_CANCEL_APP_UPGRADE");

export const fetchPagoraAvatorsSuccess = createAction<Avators>(
  "app/system/actions/systeActions/FETCH_PAGORA_AVATORS_SUCCESS",
);

export const fetchPagoraAvatorsFailure = createAction<object>(
  "app/system/actions/systeActions/FETCH_PAGORA_AVATORS_FAILURE",
);

export const setAvators = createAction<Avators | null | undefined>("app/system/actions/systeActions/SET_AVATORS");

export const NEW_LOGIN_SESSION_START = "NEW_LOGIN_SESSION_START";
export const newLoginSessionStart = createAction(NEW_LOGIN_SESSION_START);

/** The payload is a time in ms. */
export const appStateForeground = createAction<number>(APP_STATE_FOREGROUND);
export const appStateBackground = createAction<number>(APP_STATE_BACKGROUND);

const withScreenId = (screenId: string) => ({ payload: { screenId } });

export const NAV_COMPONENT_DID_APPEAR = "app/system/actions/systeActions/NAV_COMPONENT_DID_APPEAR";
export const navComponentDidAppear = createAction(NAV_COMPONENT_DID_APPEAR, withScreenId);

export const navComponentDidDisappear = createAction(
  "app/system/actions/systeActions/NAV_COMPONENT_DID_DISAPPEAR",
  withScreenId,
);

export const navChangeComponentId = createAction(
  "app/system/actions/systeActions/NAV_CHANGE_COMPONENT_ID",
  (componentId: string) => ({
    payload: { componentId },
  }),
);

export const START_PASSCODE = "app/system/actions/systeActions/START_PASSCODE";
export const startPasscode = createAction(START_PASSCODE);

export const END_PASSCODE = "app/system/actions/systeActions/END_PASSCODE";
export const endPasscode = createAction(END_PASSCODE);

export const setDestination = createAction<{ destination: Destination | null }>(
  "app/system/actions/systeActions/SET_DESTINATION",
);

export const clearDestination = createAction("app/system/actions/systeActions/CLEAR_DESTINATION");

// The flags that show or hide the loading overlay

export const SET_IS_AUTO_REDIRECTING = "app/system/actions/systeActions/SET_IS_AUTO_REDIRECTING";
export const setIsAutoRedirecting = createAction<boolean>(SET_IS_AUTO_REDIRECTING);

export const SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT =
  "app/system/actions/systeActions/SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT";
export const setIsPerformingBeforeLoginRedirect = createAction<boolean>(SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT);

export const SET_IS_PERFORMING_DEEPLINK_TO_DEEPLINK =
  "app/system/actions/systeActions/SET_IS_PERFORMING_DEEPLINK_TO_DEEPLINK";
export const setIsPerformingDeeplinkToDeeplink = createAction<boolean>(SET_IS_PERFORMING_DEEPLINK_TO_DEEPLINK);

export const SET_IS_QUEUE_IT_WEBVIEW_OPENED = "app/system/actions/systeActions/SET_IS_QUEUE_IT_WEBVIEW_OPENED";
export const setIsQueueItWebviewOpened = createAction<boolean>(SET_IS_QUEUE_IT_WEBVIEW_OPENED);

/** Dispatched with true when the waiting room takes too long to respond. */
export const SET_IS_QUEUE_IT_SILENT = "app/system/actions/systeActions/SET_IS_QUEUE_IT_SILENT";
export const setIsQueueItSilent = createAction<boolean>(SET_IS_QUEUE_IT_SILENT);

export const SET_INITIAL_PRELOGIN_BANNER_UID = "app/system/actions/systeActions/SET_INITIAL_PRELOGIN_BANNER_UID";
export const setInitialPreloginBannerUid = createAction<string | null | undefined>(SET_INITIAL_PRELOGIN_BANNER_UID);

export const setIsUserRespondedNotiPermission = createAction<boolean>(
  "app/system/actions/systeActions/SET_IS_USER_RESPONDED_NOTI_PERMISSION",
);

export const setIsUserRespondedBiometricPermission = createAction<boolean>(
  "app/system/actions/systeActions/SET_IS_USER_RESPONDED_BIOMETRIC_PERMISSION",
);
