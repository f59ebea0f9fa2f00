// Requests for the banners of a policy's pages.
import { createAction } from "@reduxjs/toolkit";

/** Whose page it is. */
export interface PolicyNumbers {
  policyNumber: string;
  certificateNumber: string;
  dependentNumber: string;
}

export const FETCH_COVERAGE_BANNER = "app/vimo-eb/actions/bannerActions/FETCH_COVERAGE_BANNER";
export const fetchCoverageBanner = createAction<PolicyNumbers>(FETCH_COVERAGE_BANNER);

export const FETCH_CLAIM_HISTORY_BANNER = "app/vimo-eb/actions/bannerActions/FETCH_CLAIM_HISTORY_BANNER";
export const fetchClaimHistoryBanner = createAction<PolicyNumbers>(FETCH_CLAIM_HISTORY_BANNER);

export const FETCH_WEBINAR_BANNER = "app/vimo-eb/actions/bannerActions/FETCH_WEBINAR_BANNER";
export const fetchWebinarBanner = createAction<PolicyNumbers>(FETCH_WEBINAR_BANNER);
