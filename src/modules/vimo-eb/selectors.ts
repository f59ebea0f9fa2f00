/*
 * Reads the employee-benefit part of the state, the settings as well as the policies, claim,
 * documents and banners. That part and its fields may be absent, so the selectors go through
 * optional chaining and mostly end in a fallback. The fallback records and lists are shared
 * constants: a new `{}` or `[]` on each call would look like a change to `useSelector` and render
 * the component again.
 */
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { lineSelectors } from "@/src/modules/vimo-insurance/policies/lineSelectors";
import { noClaim } from "./claim/noClaim";
import type { ClaimState, EBClaimForm } from "./claim/types";
import { type EbDocumentState, noDocuments } from "./documents/documentReducer";
import type {
  ClaimAddresses,
  ClaimHistoryBanner,
  EbConfig,
  EbFeature,
  FloatingBanner,
  MakeAClaimLabels,
  PolicyDetail,
  PolicyDetailRequest,
  SpeechBanner,
  StaticBanner,
} from "./types";

/**
 * Builds the selectors for the policy list from one function that finds this line's part of the
 * state.
 */
export const { getPolicyListMap, getFilterPolicyListByRegex, getIsNoPolicyFound, getPolicyError } = lineSelectors(
  (state) => state["vimo-eb"],
);

/**
 * The other settings selectors go through this one, so it alone handles a state without the module
 * or without its settings.
 */
const config = (state: RootState): EbConfig => state["vimo-eb"]?.config ?? emptyRecord;

/**
 * This address and the next two stay undefined when they aren't configured, so the caller has to
 * choose a fallback.
 */
export const getApiUrl = (state: RootState): string | undefined => config(state).apiUrl;
export const getEbUploadDocUrl = (state: RootState): string | undefined => config(state).ebUploadDocUrl;
export const getVorneApiUrl = (state: RootState): string | undefined => config(state).vorneApiUrl;
export const getClaimAddresses = (state: RootState): ClaimAddresses => config(state).claimsubmit ?? emptyRecord;
export const getFeatureList = (state: RootState): readonly EbFeature[] => config(state).ui?.featureList ?? emptyList;
/**
 * Gives an empty string when nothing is configured, so callers can use it as a string without a
 * check.
 */
export const getEbDeeplinkUrl = (state: RootState): string => config(state).ebDeeplinkUrl ?? "";
export const getMakeAClaimLabels = (state: RootState): MakeAClaimLabels =>
  config(state).makeAClaimLabels ?? emptyRecord;
export const getBannerApiBaseUrl = (state: RootState): string => config(state).bannerApiBaseUrl ?? "";

// ---- policies ----

export const getPolicyDetail = (state: RootState): PolicyDetail =>
  state["vimo-eb"]?.policy?.data?.detail ?? emptyRecord;
/** The policy that they are for. */
export const getDetailedPolicy = (state: RootState): PolicyDetailRequest | undefined =>
  state["vimo-eb"]?.policy?.data?.policy;
/**
 * False also before the first request, so false doesn't mean that the details are there.
 */
export const getPolicyDetailIsLoading = (state: RootState): boolean => state["vimo-eb"]?.policy?.isLoading ?? false;

// ---- the claim ----

export const getClaim = (state: RootState): ClaimState => state["vimo-eb"]?.claim ?? noClaim;
/**
 * Without a claim in the state, this is the form of `noClaim`.
 */
export const getClaimForm = (state: RootState): EBClaimForm => getClaim(state).form;

/** Whether there is a claim that the insurer doesn't have yet. */
export function getHasUnsentClaim(state: RootState): boolean {
  const { id, claimSubmitStatus } = getClaim(state);
  // A claim exists once it has an id. With an id and no status, or any status but "ok", the result
  // is true; without an id it is false, whatever the status.
  return id !== undefined && claimSubmitStatus !== "ok";
}

// ---- documents ----

export const getDocument = (state: RootState): EbDocumentState => state["vimo-eb"]?.document ?? noDocuments;
export const getDocumentIsLoading = (state: RootState): boolean => getDocument(state).isLoading;

// ---- banners ----

export const getPolicyDetailsBanner = (state: RootState): FloatingBanner =>
  state["vimo-eb"]?.banner?.policyDetails ?? emptyRecord;
/**
 * As with the other banners, an empty record means that there is nothing to show, so callers test
 * a field such as the text.
 */
export const getClaimSubmissionBanner = (state: RootState): StaticBanner =>
  state["vimo-eb"]?.banner?.claimSubmission ?? emptyRecord;
export const getCoverageBanner = (state: RootState): FloatingBanner =>
  state["vimo-eb"]?.banner?.checkCoverage ?? emptyRecord;
export const getClaimHistoryBanner = (state: RootState): ClaimHistoryBanner =>
  state["vimo-eb"]?.banner?.claimHistoryBanner ?? emptyRecord;
export const getClaimHistorySpeechPopup = (state: RootState): SpeechBanner =>
  state["vimo-eb"]?.banner?.claimHistorySpeechPopup ?? emptyRecord;
/**
 * Uses the same record type as the speech popup of the claim history.
 */
export const getWebinarBanner = (state: RootState): SpeechBanner => state["vimo-eb"]?.banner?.webinar ?? emptyRecord;
