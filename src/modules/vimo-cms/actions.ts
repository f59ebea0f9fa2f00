import { createAction } from "@reduxjs/toolkit";
import { createLinkActions } from "@/src/utils/createLinkActions";
import type { PageMessage } from "./types";

const type = (file: string, name: string) => `app/vimo-cms/actions/${file}/${name}`;

export const setMessageToCmsWebview = createAction<PageMessage>(type("webviewActions", "SET_MESSAGE_TO_CMS_WEBVIEW"));
export const unsetMessageToCmsWebview = createAction(type("webviewActions", "UNSET_MESSAGE_TO_CMS_WEBVIEW"));

/** What a content page does isn't told to the speech bubbles, which go by the other web pages. */
export const WEBVIEW_DID_APPEAR = type("navAction", "WEBVIEW_APPEAR");
export const WEBVIEW_ON_URL_CHANGE = type("navAction", "WEBVIEW_ON_URL_CHANGE");
export const WEBVIEW_CLOSING = type("navAction", "WEBVIEW_CLOSING");
export const WEBVIEW_DID_DISAPPEAR = type("navAction", "NAV_COMPONENT_DID_DISAPPEAR");

export const pageLink = createLinkActions("vimo-cms", "DEEPLINK_VIMO_WEBVIEW");
export const deepLinkToCMSWebView = pageLink.request;

/** A campaign's form was sent: the page below may say so. */
export const deepLinkToCampaignEnrolled = () => setMessageToCmsWebview({ type: "CAMPAIGN_ENROLLED" });
