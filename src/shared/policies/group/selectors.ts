import { createSelector } from "@reduxjs/toolkit";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getJovId } from "@/net/auth/authSelectors";
import { lineSelectors } from "../lineSelectors";
import type { ClaimState, PhotoPlace, UnsentClaim } from "./claimTypes";
import { type EbDocumentState, noDocuments } from "./documentReducer";
import { initialClaimChoices } from "./initialClaimChoices";
import { FETCH_POLICY_DETAIL_BANNER, type PolicyNumbers } from "./policyBannerActions";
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

export const { getPolicyListMap, getFilterPolicyListByRegex, getIsNoPolicyFound, getPolicyError } = lineSelectors(
  (state) => state["vimo-eb"],
);

const config = (state: RootState): EbConfig => state["vimo-eb"]?.config ?? emptyRecord;

export const getApiUrl = (state: RootState): string | undefined => config(state).apiUrl;
export const getEbUploadDocUrl = (state: RootState): string | undefined => config(state).ebUploadDocUrl;
export const getVorneApiUrl = (state: RootState): string | undefined => config(state).vorneApiUrl;
export const getClaimAddresses = (state: RootState): ClaimAddresses => config(state).claimsubmit ?? emptyRecord;
export const getFeatureList = (state: RootState): readonly EbFeature[] => config(state).ui?.featureList ?? emptyList;
export const getEbDeeplinkUrl = (state: RootState): string => config(state).ebDeeplinkUrl ?? "";
export const getMakeAClaimLabels = (state: RootState): MakeAClaimLabels =>
  config(state).makeAClaimLabels ?? emptyRecord;
export const getBannerApiBaseUrl = (state: RootState): string => config(state).bannerApiBaseUrl ?? "";

// ---- policies ----

export const getPolicyDetail = (state: RootState): PolicyDetail =>
  state["vimo-eb"]?.policy?.data?.detail ?? emptyRecord;
/** The policy that `getPolicyDetail` is about. */
export const getPolicyDetailOwner = (state: RootState): PolicyDetailRequest | undefined =>
  state["vimo-eb"]?.policy?.data?.policy;
export const getPolicyDetailIsLoading = (state: RootState): boolean => state["vimo-eb"]?.policy?.isLoading ?? false;

// ---- claims ----

/** All saved claims, including other customers' claims and those that were already sent. */
export const getSavedClaims = (state: RootState): readonly UnsentClaim[] =>
  state.persistedReducer?.["vimo-eb-claims"]?.claims ?? emptyList;

const findClaim = (state: RootState, isMeant: (claim: UnsentClaim) => boolean): UnsentClaim | undefined =>
  getSavedClaims(state).find(
    (claim) => claim.customer === getJovId(state) && claim.outcome !== "sent" && isMeant(claim),
  );

/** The customer's claims that are being sent, or whose result they haven't seen yet. */
export const getSentClaims = (state: RootState): readonly UnsentClaim[] =>
  getSavedClaims(state).filter(({ customer, outcome }) => customer === getJovId(state) && outcome !== undefined);

/** The claim that the customer has started for a policy. */
export const getUnsentClaim = (state: RootState, policyId: string): UnsentClaim | undefined =>
  findClaim(state, ({ policy }) => policy.id === policyId);

/**
 * Returns a claim with the choices for its steps. Returns undefined once it has been sent, or the customer has signed
 * out.
 */
export const getClaim: (state: RootState, claimId?: string) => ClaimState | undefined = createSelector(
  [
    (state: RootState, claimId?: string) => findClaim(state, ({ id }) => id === claimId),
    (state: RootState, claimId = "") => state["vimo-eb"]?.claim?.[claimId] ?? initialClaimChoices,
  ],
  (claim, offer) => claim && { ...claim, ...offer },
);

export const getPhotoPlace = (state: RootState): PhotoPlace | undefined =>
  state.persistedReducer?.["vimo-eb-claims"]?.photoPlace;

// ---- documents ----

export const getDocument = (state: RootState): EbDocumentState => state["vimo-eb"]?.document ?? noDocuments;
export const getDocumentIsLoading = (state: RootState): boolean => getDocument(state).isLoading;

// ---- banners ----

export const getPolicyDetailsBanner = (state: RootState): FloatingBanner =>
  state["vimo-eb"]?.banner?.policyDetails ?? emptyRecord;
/** The policy that `getPolicyDetailsBanner` is for. */
export const getPolicyDetailsBannerOwner = (state: RootState) =>
  state["vimo-eb"]?.banner?.owners?.[FETCH_POLICY_DETAIL_BANNER] as PolicyNumbers | undefined;
export const getClaimSubmissionBanner = (state: RootState): StaticBanner =>
  state["vimo-eb"]?.banner?.claimSubmission ?? emptyRecord;
export const getCoverageBanner = (state: RootState): FloatingBanner =>
  state["vimo-eb"]?.banner?.checkCoverage ?? emptyRecord;
export const getClaimHistoryBanner = (state: RootState): ClaimHistoryBanner =>
  state["vimo-eb"]?.banner?.claimHistoryBanner ?? emptyRecord;
export const getClaimHistorySpeechPopup = (state: RootState): SpeechBanner =>
  state["vimo-eb"]?.banner?.claimHistorySpeechPopup ?? emptyRecord;
export const getWebinarBanner = (state: RootState): SpeechBanner => state["vimo-eb"]?.banner?.webinar ?? emptyRecord;
