import { partnerWebView } from "@/src/modules/vimo-e-hub/partners/partnerWebView";

export const theraTalkWebView = partnerWebView("vimo-ps-theratalk", "theraTalkWebView");
