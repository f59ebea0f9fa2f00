import { createLinkActions } from "@/src/utils/createLinkActions";

const MODULE = "vimo-eb";

/** Links to a policy's details, and to a claim on a policy. */
export const featureLink = createLinkActions(MODULE, "DEEPLINK_FEATURE_LIST_EB");
export const deepLinkToFeatureListEB = featureLink.request;

/** Links to a page in the feature's own web view. */
export const coverageLink = createLinkActions(MODULE, "DEEP_LINK_TO_CHECK_COVERAGE_WEB_VIEW", {
  request: "",
  failure: "_FAILED",
});
export const deepLinkToCheckCoverageWebView = coverageLink.request;
export const inpatientLink = createLinkActions(MODULE, "DEEPLINK_TO_INPATIENT_CLAIM", { request: "" });
export const deepLinkToInpatientClaimEntry = inpatientLink.request;

/** Links to the banner panel over the claim history. */
export const claimHistoryLink = createLinkActions(MODULE, "DEEPLINK_TO_EB_CLAIM_HISTORY", { request: "" });
export const deepLinkToEBClaimHistoryModal = claimHistoryLink.request;
