// The feature's links. Whatever they open next gets the origin of the link that began it.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import { announcedLink } from "@/src/utils/announcedLink";

const type = (name: string) => `app/vimo-common/actions/deepLinkActions/${name}`;

export type LinkRequest = ReturnType<typeof withLink>;

/** Shows a disclaimer before it leads on. */
export const disclaimerLink = announcedLink("vimo-common", "DEEPLINK_VIMO_COMMON");
export const deepLinkToVimoCommon = disclaimerLink.request;

const DEEPLINK_TNC_MODAL_REQUEST = type("DEEPLINK_TNC_MODAL_REQUEST");
export const deepLinkToTncModal = createAction(DEEPLINK_TNC_MODAL_REQUEST, withLink);

const DEEPLINK_TNC_TEL_LIST_REQUEST = type("DEEPLINK_TNC_TEL_LIST_REQUEST");
export const deepLinkToTelListModal = createAction(DEEPLINK_TNC_TEL_LIST_REQUEST, withLink);

const DEEPLINK_TO_TEL_LIST_MAKE_CALL = type("DEEPLINK_TO_TEL_LIST_MAKE_CALL");
export const deepLinkToMakeTelListCall = createAction(DEEPLINK_TO_TEL_LIST_MAKE_CALL, withLink);

const DEEPLINK_TO_OPEN_PDF = type("DEEPLINK_TO_OPEN_PDF");
export const deepLinkToOpenPdf = createAction(DEEPLINK_TO_OPEN_PDF, withLink);

/** A web page whose answers come back to the app. */
const DEEPLINK_TO_URL_CHANGE_WEBVIEW = type("DEEPLINK_TO_URL_CHANGE_WEBVIEW");
export const deepLinkToUrlChangeWebView = createAction(DEEPLINK_TO_URL_CHANGE_WEBVIEW, withLink);

const DEEPLINK_TO_SHARE_REQUEST = type("DEEPLINK_TO_SHARE_REQUEST");
export const deepLinkToShare = createAction(DEEPLINK_TO_SHARE_REQUEST, withLink);

/** Shares with one app. */
const DEEPLINK_TO_SHARE_SINGLE_REQUEST = type("DEEPLINK_TO_SHARE_SINGLE_REQUEST");
export const deepLinkToShareSingle = createAction(DEEPLINK_TO_SHARE_SINGLE_REQUEST, withLink);

/** Opens a configured link of the two kinds above. */
const DEEPLINK_TO_SHARE_TEMPLATE = type("DEEPLINK_TO_SHARE_TEMPLATE");
export const deepLinkToShareTemplate = createAction(DEEPLINK_TO_SHARE_TEMPLATE, withLink);

/** Also when the customer shared nothing in the end. */
export const DEEPLINK_TO_SHARE_SUCCESS = type("DEEPLINK_TO_SHARE_SUCCESS");
export const deepLinkToShareSuccess = createAction(DEEPLINK_TO_SHARE_SUCCESS);

export const DEEPLINK_TO_SHARE_FAILURE = type("DEEPLINK_TO_SHARE_FAILURE");
export const deepLinkToShareFailure = createAction(DEEPLINK_TO_SHARE_FAILURE);
