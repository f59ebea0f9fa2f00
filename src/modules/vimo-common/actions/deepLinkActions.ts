// The feature's links. Each action contains the link's origin, which decides what the link may open.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import { createLinkActions } from "@/src/utils/createLinkActions";

const type = (name: string) => `app/vimo-common/actions/deepLinkActions/${name}`;

export type LinkRequest = ReturnType<typeof withLink>;

/** Shows a disclaimer, whose buttons open further links. */
export const disclaimerLink = createLinkActions("vimo-common", "DEEPLINK_VIMO_COMMON");
export const deepLinkToVimoCommon = disclaimerLink.request;

export const deepLinkToTncModal = createAction(type("DEEPLINK_TNC_MODAL_REQUEST"), withLink);

export const deepLinkToTelListModal = createAction(type("DEEPLINK_TNC_TEL_LIST_REQUEST"), withLink);

export const deepLinkToMakeTelListCall = createAction(type("DEEPLINK_TO_TEL_LIST_MAKE_CALL"), withLink);

export const deepLinkToOpenPdf = createAction(type("DEEPLINK_TO_OPEN_PDF"), withLink);

/** Opens a web page that sends the customer's answers back to the app. */
export const deepLinkToUrlChangeWebView = createAction(type("DEEPLINK_TO_URL_CHANGE_WEBVIEW"), withLink);

export const deepLinkToShare = createAction(type("DEEPLINK_TO_SHARE_REQUEST"), withLink);

/** Shares directly with the app that the link names. */
export const deepLinkToShareSingle = createAction(type("DEEPLINK_TO_SHARE_SINGLE_REQUEST"), withLink);

/** Opens one of the configured share links. */
export const deepLinkToShareTemplate = createAction(type("DEEPLINK_TO_SHARE_TEMPLATE"), withLink);

/** Sent even if the customer has closed the share dialog without sharing. */
export const DEEPLINK_TO_SHARE_SUCCESS = type("DEEPLINK_TO_SHARE_SUCCESS");
export const deepLinkToShareSuccess = createAction(DEEPLINK_TO_SHARE_SUCCESS);

export const DEEPLINK_TO_SHARE_FAILURE = type("DEEPLINK_TO_SHARE_FAILURE");
export const deepLinkToShareFailure = createAction(DEEPLINK_TO_SHARE_FAILURE);
