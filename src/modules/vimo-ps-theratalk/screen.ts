import { partnerWebView } from "@/src/shared/partners/partnerWebView";

export const theraTalkWebView = partnerWebView("vimo-ps-theratalk", "theraTalkWebView");
