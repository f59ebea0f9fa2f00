// Actions that send a message to the open web page, or change the values that pages keep in memory. The actions that
// report which page is in view are in framework/sharedActions.ts.
import { createAction } from "@reduxjs/toolkit";

/** The payload is any JSON value for the open page. Null once the page has received it. */
export const SEND_POST_MESSAGE = "app/vimo-webview/actions/navAction/SEND_POST_MESSAGE";
export const sendPostMessageToWebView = createAction<unknown>(SEND_POST_MESSAGE);

const CACHE_VALUE = "app/vimo-webview/actions/navAction/CACHE_VALUE";
export const cacheValue = createAction<{ id: string; value: unknown }>(CACHE_VALUE);

export const clearCacheValue = createAction<{ id: string }>("app/vimo-webview/actions/navAction/CLEAR_CACHE_VALUE");
