import type { FeatureConfig } from "@/framework/state";

export interface CmsConfig extends FeatureConfig {
  /** The content site's address, with `${language}` in it. */
  baseUrl?: string;
  /** Matches the pages that open without the top bar. */
  initHideTopBarRegex?: string;
}

/** Data that the app posts to the open web page. */
export type PageMessage = Readonly<Record<string, unknown>>;

export interface CmsWebviewState {
  messageToCmsWebview?: PageMessage;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-cms"?: { config?: CmsConfig; webview?: CmsWebviewState };
  }
}
