// The employee-benefit feature's settings from the server and its part of the state.
import type { PolicyLineState } from "@/src/modules/vimo-insurance/policies/lineReducer";
import type { LineConfig } from "@/src/modules/vimo-insurance/policies/lineSelectors";

export interface EbConfig extends LineConfig {
  /** Takes the documents of claims that were made on web pages. */
  ebUploadDocUrl?: string;
}

/** A tip that slides in over a page. */
export interface FloatingBanner {
  text?: string;
  landingUrl?: string;
  backgroundColor?: string;
}
/** A speech bubble over a page. */
export interface SpeechBanner {
  text?: string;
  ctaButtonText?: string;
  closeText?: string;
  landingUrl?: string;
}
/** A panel over the claim history. */
export interface ClaimHistoryBanner {
  title?: string;
  content?: string;
  ctaButtonText?: string;
  landingUrl?: string;
  icon?: string;
}

/** What the banner service gave for each page. Empty records stand for no banner. */
export interface EbBannerState {
  checkCoverage?: FloatingBanner;
  claimHistoryBanner?: ClaimHistoryBanner;
  claimHistorySpeechPopup?: SpeechBanner;
  webinar?: SpeechBanner;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-eb"?: { config?: EbConfig; policy?: Partial<PolicyLineState>; banner?: EbBannerState };
  }
}
