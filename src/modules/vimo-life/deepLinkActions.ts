import { announcedLink } from "@/src/utils/announcedLink";

/** Links to a page in the line's own web view. */
export const pageLink = announcedLink("vimo-life", "DEEPLINK_DOWNLOAD_DOCUMENT");
export const deepLinkToDownloadDocument = pageLink.request;

/** Links to one of the line's services, for a policy. */
export const featureLink = announcedLink("vimo-life", "DEEPLINK_FEATURES_LIST_LIFE");
export const deepLinkToLifeFeatures = featureLink.request;
