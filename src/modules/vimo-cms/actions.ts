import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { PlainFailure } from "@/net/plainFailure";
import type { PageMessage } from "./types";

const type = (file: string, name: string) => `app/vimo-cms/actions/${file}/${name}`;

const SET_MESSAGE_TO_CMS_WEBVIEW = type("webviewActions", "SET_MESSAGE_TO_CMS_WEBVIEW");
export const setMessageToCmsWebview = createAction<PageMessage>(SET_MESSAGE_TO_CMS_WEBVIEW);
const UNSET_MESSAGE_TO_CMS_WEBVIEW = type("webviewActions", "UNSET_MESSAGE_TO_CMS_WEBVIEW");
export const unsetMessageToCmsWebview = createAction(UNSET_MESSAGE_TO_CMS_WEBVIEW);

/** What a content page does isn't told to the speech bubbles, which go by the other web pages. */
export const WEBVIEW_DID_APPEAR = type("navAction", "WEBVIEW_APPEAR");
export const WEBVIEW_ON_URL_CHANGE = type("navAction", "WEBVIEW_ON_URL_CHANGE");
export const WEBVIEW_CLOSING = type("navAction", "WEBVIEW_CLOSING");
export const WEBVIEW_DID_DISAPPEAR = type("navAction", "NAV_COMPONENT_DID_DISAPPEAR");

const DEEPLINK_CMS_WEBVIEW_REQUEST = type("deepLinkActions", "DEEPLINK_VIMO_WEBVIEW_REQUEST");
export const deepLinkToCMSWebView = createAction(DEEPLINK_CMS_WEBVIEW_REQUEST, withLink);
const DEEPLINK_CMS_WEBVIEW_SUCCESS = type("deepLinkActions", "DEEPLINK_VIMO_WEBVIEW_SUCCESS");
export const deepLinkToCMSWebViewSuccess = createAction(DEEPLINK_CMS_WEBVIEW_SUCCESS);
const DEEPLINK_CMS_WEBVIEW_FAILURE = type("deepLinkActions", "DEEPLINK_VIMO_WEBVIEW_FAILURE");
export const deepLinkToCMSWebViewFailure = createAction<PlainFailure>(DEEPLINK_CMS_WEBVIEW_FAILURE);

/** A campaign's form was sent: the page below may say so. */
export const deepLinkToCampaignEnrolled = () => setMessageToCmsWebview({ type: "CAMPAIGN_ENROLLED" });
