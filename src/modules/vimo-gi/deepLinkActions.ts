import { linkActions } from "@/src/shared/policies/linkActions";

/** Links to a page in the line's own web view. */
export const pageLink = linkActions("vimo-gi", "DEEPLINK_WEBVIEW_GI");
export const deepLinkToGiWebview = pageLink.request;

/** Links to one of the line's services, for a policy. */
export const featureLink = linkActions("vimo-gi", "DEEPLINK_FEATURES_LIST_GI");
export const deepLinkToGiFeatures = featureLink.request;
