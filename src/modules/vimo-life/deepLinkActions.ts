import { createLinkActions } from "@/src/utils/createLinkActions";

/** Links to a page in the line's own web view. */
export const pageLink = createLinkActions("vimo-life", "DEEPLINK_DOWNLOAD_DOCUMENT");
export const deepLinkToDownloadDocument = pageLink.request;

/** Links to one of the line's services, for a policy. */
export const featureLink = createLinkActions("vimo-life", "DEEPLINK_FEATURES_LIST_LIFE");
export const deepLinkToLifeFeatures = featureLink.request;
