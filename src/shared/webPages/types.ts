// The web view's settings from the server, and its part of the state.
import type { FeatureConfig } from "@/framework/state";

export interface WebViewConfig extends FeatureConfig {
  custStateApiUrl?: string;
  /** Hosts whose pages may receive tokens and customers' data. */
  trustedHosts?: string[];
  corpWebRouteWhiteListRegExp?: string[];
  corpWebRouteBlackListRegExp?: string[];
  corpWebCookieName?: string;
}

export interface WebViewState {
  custStateApiUrl: string;
  /** Any JSON value that waits to be posted to the open page. */
  sendingPostMessage: unknown;
  /** Values that pages keep in memory, by their own ids. */
  cacheValues: Record<string, unknown>;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-webview"?: { config?: WebViewConfig; webview?: WebViewState };
  }
}
