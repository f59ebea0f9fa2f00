import { createLinkActions } from "@/src/utils/createLinkActions";

/** Links to the line's services and to its policies' details. */
export const featureLink = createLinkActions("vimo-tenholt", "DEEPLINK_FEATURE_LIST_TENHOLT");
export const deepLinkToFeatureListTenholt = featureLink.request;
