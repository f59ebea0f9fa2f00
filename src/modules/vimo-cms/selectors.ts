import type { RootState } from "@/framework/state";

const config = (state: RootState) => state["vimo-cms"]?.config;

export const getBaseUrl = (state: RootState): string => config(state)?.baseUrl ?? "";
export const getInitHideTopBarRegex = (state: RootState): string => config(state)?.initHideTopBarRegex ?? "";
export const getMessageToCmsWebview = (state: RootState) => state["vimo-cms"]?.webview?.messageToCmsWebview;
