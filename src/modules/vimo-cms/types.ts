import type { FeatureConfig } from "@/framework/state";

export interface CmsConfig extends FeatureConfig {
  /** Of the content site, with a place for the language. */
  baseUrl?: string;
  /** Pages that begin without the top bar. */
  initHideTopBarRegex?: string;
}

/** News for the open pages. */
export type PageMessage = Readonly<Record<string, unknown>>;

export interface CmsWebviewState {
  messageToCmsWebview?: PageMessage;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-cms"?: { config?: CmsConfig; webview?: CmsWebviewState };
  }
}
