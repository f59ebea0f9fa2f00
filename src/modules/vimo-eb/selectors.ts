import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { lineSelectors } from "@/src/modules/vimo-insurance/policies/lineSelectors";
import type { ClaimHistoryBanner, FloatingBanner, SpeechBanner } from "./types";

export const { getPolicyListMap, getFilterPolicyListByRegex } = lineSelectors((state) => state["vimo-eb"]);

export const getEbUploadDocUrl = (state: RootState): string | undefined => state["vimo-eb"]?.config?.ebUploadDocUrl;

// Banners of the feature's web pages

export const getCoverageBanner = (state: RootState): FloatingBanner =>
  state["vimo-eb"]?.banner?.checkCoverage ?? emptyRecord;
export const getClaimHistoryBanner = (state: RootState): ClaimHistoryBanner =>
  state["vimo-eb"]?.banner?.claimHistoryBanner ?? emptyRecord;
export const getClaimHistorySpeechPopup = (state: RootState): SpeechBanner =>
  state["vimo-eb"]?.banner?.claimHistorySpeechPopup ?? emptyRecord;
export const getWebinarBanner = (state: RootState): SpeechBanner => state["vimo-eb"]?.banner?.webinar ?? emptyRecord;
