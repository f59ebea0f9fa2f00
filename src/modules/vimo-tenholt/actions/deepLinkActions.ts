import { announcedLink } from "@/src/utils/announcedLink";

/** Links to the line's services and to its policies' details. */
export const featureLink = announcedLink("vimo-tenholt", "DEEPLINK_FEATURE_LIST_TENHOLT");
export const deepLinkToFeatureListTenholt = featureLink.request;
