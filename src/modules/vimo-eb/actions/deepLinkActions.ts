import { announcedLink } from "@/src/utils/announcedLink";

const MODULE = "vimo-eb";

/** Links to the details of a policy, and to a claim on it. */
export const featureLink = announcedLink(MODULE, "DEEPLINK_FEATURE_LIST_EB");
export const deepLinkToFeatureListEB = featureLink.request;

/** Links to a page in the feature's own web view. */
export const coverageLink = announcedLink(MODULE, "DEEP_LINK_TO_CHECK_COVERAGE_WEB_VIEW", {
  request: "",
  failure: "_FAILED",
});
export const deepLinkToCheckCoverageWebView = coverageLink.request;
export const inpatientLink = announcedLink(MODULE, "DEEPLINK_TO_INPATIENT_CLAIM", { request: "" });
export const deepLinkToInpatientClaimEntry = inpatientLink.request;

/** Links to the panel over the claim history. */
export const claimHistoryLink = announcedLink(MODULE, "DEEPLINK_TO_EB_CLAIM_HISTORY", { request: "" });
export const deepLinkToEBClaimHistoryModal = claimHistoryLink.request;
