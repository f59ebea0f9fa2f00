import type { PolicyNumbers } from "../group/policyBannerActions";

/** Data that a screen keeps about the pages that it has shown. */
export interface BannerState extends PolicyNumbers {
  /**
   * True once the check-coverage page of a group medical plan has loaded. A followed link resets it, but only if the
   * page's banner has a text.
   */
  isBenefitCoverage: boolean;
  coverageBannerIsClose: boolean;
  isOnEbClaimHistoryWebView: boolean;
  /** True once the claim-history panel has opened. It opens once for each screen. */
  isEbClaimHistoryBannerShown: boolean;
  isEbWebinarConfirmationScreen: boolean;
  /** True once the customer or the page has closed the claim-history bubble. */
  isEbClaimHistoryScreenClosedByWeb: boolean;
}

export const initialBanners: BannerState = {
  policyNumber: "",
  certificateNumber: "",
  dependentNumber: "",
  isBenefitCoverage: false,
  coverageBannerIsClose: false,
  isOnEbClaimHistoryWebView: false,
  isEbClaimHistoryBannerShown: false,
  isEbWebinarConfirmationScreen: false,
  isEbClaimHistoryScreenClosedByWeb: false,
};
