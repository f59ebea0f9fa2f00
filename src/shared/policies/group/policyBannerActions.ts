// Actions that request the banners for a policy's pages. `banners/bannerPages.ts` says how each page uses them.
import { createAction } from "@reduxjs/toolkit";

/** The numbers of the policy that a page is about. */
export interface PolicyNumbers {
  policyNumber: string;
  certificateNumber: string;
  dependentNumber: string;
}

export const bannerActionType = (name: string) => `app/vimo-eb/actions/bannerActions/${name}`;

export const FETCH_POLICY_DETAIL_BANNER = bannerActionType("FETCH_POLICY_DETAIL_BANNER");
export const fetchPolicyDetailBanner = createAction<PolicyNumbers>(FETCH_POLICY_DETAIL_BANNER);

export const FETCH_COVERAGE_BANNER = bannerActionType("FETCH_COVERAGE_BANNER");
export const fetchCoverageBanner = createAction<PolicyNumbers>(FETCH_COVERAGE_BANNER);

export const FETCH_CLAIM_HISTORY_BANNER = bannerActionType("FETCH_CLAIM_HISTORY_BANNER");
export const fetchClaimHistoryBanner = createAction<PolicyNumbers>(FETCH_CLAIM_HISTORY_BANNER);

/** For the policy of the claim that the customer has just sent. */
export const FETCH_CLAIM_SUBMISSION_BANNER = bannerActionType("FETCH_CLAIM_SUBMISSION_BANNER");
export const fetchClaimSubmissionBanner = createAction<PolicyNumbers>(FETCH_CLAIM_SUBMISSION_BANNER);

export const FETCH_WEBINAR_BANNER = bannerActionType("FETCH_WEBINAR_BANNER");
export const fetchWebinarBanner = createAction<PolicyNumbers>(FETCH_WEBINAR_BANNER);
