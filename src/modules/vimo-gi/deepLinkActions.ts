import { createLinkActions } from "@/src/utils/createLinkActions";

/** Links to a page in the line's own web view. */
export const pageLink = createLinkActions("vimo-gi", "DEEPLINK_WEBVIEW_GI");
export const deepLinkToGiWebview = pageLink.request;

/** Links to one of the line's services, for a policy. */
export const featureLink = createLinkActions("vimo-gi", "DEEPLINK_FEATURES_LIST_GI");
export const deepLinkToGiFeatures = featureLink.request;
