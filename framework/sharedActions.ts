// Actions of features that the framework sends or takes itself. Their features import them from here.
import { createAction } from "@reduxjs/toolkit";

interface ScreenIdPayload {
  /** The web page's id. */
  screenId: string;
}

// Web views tell which page is in view

export const WEBVIEW_DID_APPEAR = "app/vimo-webview/actions/navAction/WEBVIEW_APPEAR";
export const webviewDidAppear = createAction<ScreenIdPayload>(WEBVIEW_DID_APPEAR);

export const WEBVIEW_DID_DISAPPEAR = "app/vimo-webview/actions/navAction/NAV_COMPONENT_DID_DISAPPEAR";
export const webviewDidDisappear = createAction<ScreenIdPayload>(WEBVIEW_DID_DISAPPEAR);

export const WEBVIEW_ON_URL_CHANGE = "app/vimo-webview/actions/navAction/WEBVIEW_ON_URL_CHANGE";
export const webviewOnUrlChange = createAction<ScreenIdPayload & { oldScreenId?: string }>(WEBVIEW_ON_URL_CHANGE);

export const WEBVIEW_CLOSING = "app/vimo-webview/actions/navAction/WEBVIEW_CLOSING";
export const webviewClosing = createAction(WEBVIEW_CLOSING, () => ({ payload: {} }));

/** A tab of the tab bar was pressed. */
export const onSwitchingTabs = createAction("app/vimo-webview/actions/navAction/ON_SWITCHING_TABS");

/** The home screen's sheet went up or down. */
export const SET_BOTTOMSHEET_EXPANDED = "app/vimo-home-revamp/actions/bannerActions/SET_BOTTOMSHEET_EXPANDED";
export const setBottomsheetExpanded = createAction<{ bottomSheetExpanded: boolean }>(SET_BOTTOMSHEET_EXPANDED);
