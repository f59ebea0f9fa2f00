import type { PolicyNumbers } from "../group/policyBannerActions";

/** What a screen remembers of the pages that it has shown. */
export interface BannerState extends PolicyNumbers {
  /** The check-coverage page of a group medical plan is open. */
  isBenefitCoverage: boolean;
  coverageBannerIsClose: boolean;
  isOnEbClaimHistoryWebView: boolean;
  /** The claim-history panel opens once for each screen. */
  isEbClaimHistoryBannerShown: boolean;
  isEbWebinarConfirmationScreen: boolean;
  /** By the customer or by the page. */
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
