// What the app asks of open web pages, and what pages keep in memory. Which page a web view shows is told with the
// actions in framework/sharedActions.ts.
import { createAction } from "@reduxjs/toolkit";

/** Any JSON value for the page that is open. Null once the page has it. */
export const SEND_POST_MESSAGE = "app/vimo-webview/actions/navAction/SEND_POST_MESSAGE";
export const sendPostMessageToWebView = createAction<unknown>(SEND_POST_MESSAGE);

const CACHE_VALUE = "app/vimo-webview/actions/navAction/CACHE_VALUE";
export const cacheValue = createAction<{ id: string; value: unknown }>(CACHE_VALUE);

export const clearCacheValue = createAction<{ id: string }>("app/vimo-webview/actions/navAction/CLEAR_CACHE_VALUE");
