import { announcedLink } from "@/src/utils/announcedLink";

/** The feature's link opens any web page: "vimo-webview?url=…". */
export const pageLink = announcedLink("vimo-webview", "DEEPLINK_VIMO_WEBVIEW");
export const deepLinkToVimoWebView = pageLink.request;
