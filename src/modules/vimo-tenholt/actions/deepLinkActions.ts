import { linkActions } from "@/src/shared/policies/linkActions";

/** Links to the line's services and to its policies' details. */
export const featureLink = linkActions("vimo-tenholt", "DEEPLINK_FEATURE_LIST_TENHOLT");
export const deepLinkToFeatureListTenholt = featureLink.request;
