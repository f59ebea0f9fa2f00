// The feature's link opens any web page: "vimo-webview?url=…".
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

const DEEPLINK_VIMO_WEBVIEW_REQUEST = "app/vimo-webview/actions/deepLinkActions/DEEPLINK_VIMO_WEBVIEW_REQUEST";
export const deepLinkToVimoWebView = createAction(DEEPLINK_VIMO_WEBVIEW_REQUEST, withLink);

const DEEPLINK_VIMO_WEBVIEW_SUCCESS = "app/vimo-webview/actions/deepLinkActions/DEEPLINK_VIMO_WEBVIEW_SUCCESS";
export const deepLinkVimoWebViewSuccess = createAction(DEEPLINK_VIMO_WEBVIEW_SUCCESS);

const DEEPLINK_VIMO_WEBVIEW_FAILURE = "app/vimo-webview/actions/deepLinkActions/DEEPLINK_VIMO_WEBVIEW_FAILURE";
export const deepLinkVimoWebViewFailure = createAction<unknown>(DEEPLINK_VIMO_WEBVIEW_FAILURE);
