import { linkActions } from "@/src/shared/policies/linkActions";

/** Links to a page in the line's own web view. */
export const pageLink = linkActions("vimo-life", "DEEPLINK_DOWNLOAD_DOCUMENT");
export const deepLinkToDownloadDocument = pageLink.request;

/** Links to one of the line's services, for a policy. */
export const featureLink = linkActions("vimo-life", "DEEPLINK_FEATURES_LIST_LIFE");
export const deepLinkToLifeFeatures = featureLink.request;
