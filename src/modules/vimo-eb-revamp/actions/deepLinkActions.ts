import { createLinkActions } from "@/src/utils/createLinkActions";

/** Actions for the link that opens a policy's documents. */
export const documentsLink = createLinkActions("vimo-eb-revamp", "DEEPLINK_DOWNLOAD_DOCUMENT");
export const deepLinkToDownloadDocument = documentsLink.request;

/** Links to one of a policy's services. */
export const featureLink = createLinkActions("vimo-eb-revamp", "DEEPLINK_FEATURES");
export const deepLinkToFeatures = featureLink.request;
