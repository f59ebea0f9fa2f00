// Actions with which screens and features call the system's sagas.
import { createAction } from "@reduxjs/toolkit";
import * as types from "../actionTypes";
import { t } from "../texts";

// Targets of `beforeLoginRedirect`
export const TARGET_LOGIN = "login";
export const TARGET_PASSCODE = "passcode";
export const TARGET_QUICK_LINK_OR_CAMPAIGN = "quickLinkOrCampaign";

interface BeforeLoginRedirect {
  /** The screen that dispatches this. The next one opens on its stack. */
  componentId: string;
  target: typeof TARGET_LOGIN | typeof TARGET_PASSCODE | typeof TARGET_QUICK_LINK_OR_CAMPAIGN;
  /** A `system/deeplink` link, for `TARGET_QUICK_LINK_OR_CAMPAIGN`. */
  deeplink?: string;
}
export const beforeLoginRedirect = createAction<BeforeLoginRedirect>(types.BEFORE_LOGIN_REDIRECT);

/** Fetches the support content in the current language. `getSupportInfo` returns it by language. */
export const fetchSupportInfoRequest = createAction(types.FETCH_SUPPORT_INFO_REQUEST);

export interface SystemMessage {
  title?: string;
  description?: string;
  iconKey?: string;
}
export const openSystemMessageOverlay = createAction<SystemMessage>(types.OPEN_SYSTEM_MESSAGE_OVERLAY);
export const closeSystemMessageOverlay = createAction(types.CLOSE_SYSTEM_MESSAGE_OVERLAY);

/** Tells the customer that a link or button can't open anything. */
export const openUnavailableOverlay = () =>
  openSystemMessageOverlay({
    title: t("UI_DEEPLINK_NAVIGATION_ERROR_TITLE"),
    description: t("UI_DEEPLINK_NAVIGATION_ERROR_CONTENT"),
  });

interface DeeplinkToProcess {
  /** The screen on which the link opens. */
  componentId: string;
  url: string;
  isForceRedirect?: boolean;
  triggeredBy?: string;
}
export const processDeeplink = createAction<DeeplinkToProcess>(types.PROCESS_DEEPLINK);

/** Opens the app's page in the system's settings. */
export const openDeviceSettings = createAction(types.OPEN_DEVICE_SETTINGS);
