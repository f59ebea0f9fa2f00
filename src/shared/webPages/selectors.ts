import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import type { WebViewConfig, WebViewState } from "./types";

const config = (state: RootState): WebViewConfig => state["vimo-webview"]?.config ?? emptyRecord;
const webview = (state: RootState): Partial<WebViewState> => state["vimo-webview"]?.webview ?? emptyRecord;

/**
 * Returns the state from which pages may get the customer's data. It's empty while the app is locked, as if nobody were
 * signed in: anybody may be holding the phone. Use it for screens that can show over the locked app, too.
 */
export const getCustomersState = (state: RootState): RootState => (getIsUnlocked(state) ? state : emptyRecord);

export const getCustStateApiUrl = (state: RootState) => config(state).custStateApiUrl;
/**
 * Patterns for addresses of the corporate site to which the app adds "platform=vimoapp". The black list has exceptions.
 */
export const getCorpWebRouteWhiteListRegExp = (state: RootState): readonly string[] =>
  config(state).corpWebRouteWhiteListRegExp ?? emptyList;
export const getCorpWebRouteBlackListRegExp = (state: RootState): readonly string[] =>
  config(state).corpWebRouteBlackListRegExp ?? emptyList;
/** The name of the cookie that holds the customer's id. */
export const getCorpWebCookieName = (state: RootState) => config(state).corpWebCookieName ?? "";

export const getSendingPostMessage = (state: RootState) => webview(state).sendingPostMessage;
export const getCacheValues = (state: RootState): Readonly<Record<string, unknown>> =>
  webview(state).cacheValues ?? emptyRecord;
