import { createAction } from "@reduxjs/toolkit";
import { createLinkActions } from "@/src/utils/createLinkActions";
import type { PageMessage } from "./types";

const type = (file: string, name: string) => `app/vimo-cms/actions/${file}/${name}`;

export const setMessageToCmsWebview = createAction<PageMessage>(type("webviewActions", "SET_MESSAGE_TO_CMS_WEBVIEW"));
export const unsetMessageToCmsWebview = createAction(type("webviewActions", "UNSET_MESSAGE_TO_CMS_WEBVIEW"));

/** These differ from the types of other web pages, so that speech bubbles don't react to content pages. */
export const WEBVIEW_DID_APPEAR = type("navAction", "WEBVIEW_APPEAR");
export const WEBVIEW_ON_URL_CHANGE = type("navAction", "WEBVIEW_ON_URL_CHANGE");
export const WEBVIEW_CLOSING = type("navAction", "WEBVIEW_CLOSING");
export const WEBVIEW_DID_DISAPPEAR = type("navAction", "NAV_COMPONENT_DID_DISAPPEAR");

export const pageLink = createLinkActions("vimo-cms", "DEEPLINK_VIMO_WEBVIEW");
export const deepLinkToCMSWebView = pageLink.request;

/** The customer has sent a campaign's form. The open content page receives this message. */
export const deepLinkToCampaignEnrolled = () => setMessageToCmsWebview({ type: "CAMPAIGN_ENROLLED" });
