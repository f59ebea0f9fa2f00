import { announcedLink } from "@/src/utils/announcedLink";

/** Links to a page in the line's own web view. */
export const pageLink = announcedLink("vimo-gi", "DEEPLINK_WEBVIEW_GI");
export const deepLinkToGiWebview = pageLink.request;

/** Links to one of the line's services, for a policy. */
export const featureLink = announcedLink("vimo-gi", "DEEPLINK_FEATURES_LIST_GI");
export const deepLinkToGiFeatures = featureLink.request;
