import { partnerWebView } from "@/src/shared/partners/partnerWebView";

export const cdpWebView = partnerWebView("vimo-ps-cdp", "cdpWebView");
