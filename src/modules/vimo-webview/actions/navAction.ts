import { createAction } from "@reduxjs/toolkit";

/** Any JSON value for the page that is open. Null once the page has it. */
export const SEND_POST_MESSAGE = "app/vimo-webview/actions/navAction/SEND_POST_MESSAGE";
export const sendPostMessageToWebView = createAction<unknown>(SEND_POST_MESSAGE);
