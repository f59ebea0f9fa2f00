// Actions of features that the framework dispatches or handles, too. The features import them from here.
import { createAction } from "@reduxjs/toolkit";

interface ScreenIdPayload {
  /** The web page's id. */
  screenId: string;
}

// Reported by web views

export const WEBVIEW_DID_APPEAR = "app/vimo-webview/actions/navAction/WEBVIEW_APPEAR";
export const webviewDidAppear = createAction<ScreenIdPayload>(WEBVIEW_DID_APPEAR);

export const WEBVIEW_DID_DISAPPEAR = "app/vimo-webview/actions/navAction/NAV_COMPONENT_DID_DISAPPEAR";
export const webviewDidDisappear = createAction<ScreenIdPayload>(WEBVIEW_DID_DISAPPEAR);

export const WEBVIEW_ON_URL_CHANGE = "app/vimo-webview/actions/navAction/WEBVIEW_ON_URL_CHANGE";
export const webviewOnUrlChange = createAction<ScreenIdPayload & { oldScreenId?: string }>(WEBVIEW_ON_URL_CHANGE);

export const WEBVIEW_CLOSING = "app/vimo-webview/actions/navAction/WEBVIEW_CLOSING";
export const webviewClosing = createAction(WEBVIEW_CLOSING, () => ({ payload: {} }));

/** Dispatched when the customer presses a tab. */
export const onSwitchingTabs = createAction("app/vimo-webview/actions/navAction/ON_SWITCHING_TABS");

/** Dispatched when the home screen's sheet opens or closes. */
export const SET_BOTTOMSHEET_EXPANDED = "app/vimo-home-revamp/actions/bannerActions/SET_BOTTOMSHEET_EXPANDED";
export const setBottomsheetExpanded = createAction<{ bottomSheetExpanded: boolean }>(SET_BOTTOMSHEET_EXPANDED);
