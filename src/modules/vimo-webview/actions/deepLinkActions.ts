import { createLinkActions } from "@/src/utils/createLinkActions";

/** The feature's link opens any web page: "vimo-webview?url=…". */
export const pageLink = createLinkActions("vimo-webview", "DEEPLINK_VIMO_WEBVIEW");
export const deepLinkToVimoWebView = pageLink.request;
