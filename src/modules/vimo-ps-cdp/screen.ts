import { partnerWebView } from "@/src/modules/vimo-e-hub/partners/partnerWebView";

export const cdpWebView = partnerWebView("vimo-ps-cdp", "cdpWebView");
