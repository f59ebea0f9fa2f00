import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import type { WebViewConfig, WebViewState } from "./types";

const config = (state: RootState): WebViewConfig => state["vimo-webview"]?.config ?? emptyRecord;
const webview = (state: RootState): Partial<WebViewState> => state["vimo-webview"]?.webview ?? emptyRecord;

/**
 * The state as pages may know it, where it is the customer's. While the app is locked, whoever holds the phone reads
 * its pages, so they get what they would get with nobody signed in. So do screens that a locked app can show.
 */
export const getCustomersState = (state: RootState): RootState => (getIsUnlocked(state) ? state : emptyRecord);

export const getCustStateApiUrl = (state: RootState) => config(state).custStateApiUrl;
/** Patterns of addresses of the corporate site that are told to come from the app, and of those that never are. */
export const getCorpWebRouteWhiteListRegExp = (state: RootState): readonly string[] =>
  config(state).corpWebRouteWhiteListRegExp ?? emptyList;
export const getCorpWebRouteBlackListRegExp = (state: RootState): readonly string[] =>
  config(state).corpWebRouteBlackListRegExp ?? emptyList;
/** The cookie that tells pages the customer's id. */
export const getCorpWebCookieName = (state: RootState) => config(state).corpWebCookieName ?? "";

export const getSendingPostMessage = (state: RootState) => webview(state).sendingPostMessage;
export const getCacheValues = (state: RootState): Readonly<Record<string, unknown>> =>
  webview(state).cacheValues ?? emptyRecord;
