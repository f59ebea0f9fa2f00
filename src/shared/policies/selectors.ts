/*
 * Reads the insurance module's settings and loaded policies from the state. The settings go
 * through `config`, which tolerates a missing slice, and nearly all have a default, so that
 * callers can read them before anything is configured. The defaults are shared constants rather
 * than new objects, so repeated calls return the same reference while nothing changes.
 * `getOwnershipCaptions` differs: it builds a new object on each call.
 */
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import type {
  Captions,
  FeaturePolicies,
  HelpLine,
  InsuranceConfig,
  InsuranceFeature,
  OwnershipType,
  PolicyMapping,
  RiderDetails,
} from "./types";

const allFeatures = { en: "All", zh: "全部" };

/**
 * If the slice or its `config` is missing, all settings are read from the empty record, and so
 * fall back to their own defaults.
 */
const config = (state: RootState): InsuranceConfig => state["vimo-insurance"]?.config ?? emptyRecord;

export const getFeatures = (state: RootState): readonly InsuranceFeature[] => config(state).features ?? emptyList;
export const getNumberOfIcons = (state: RootState): number => config(state).numberOfIcons ?? 0;
/**
 * `??` replaces only null and undefined, so a label that is configured as an empty string is kept.
 */
export const getAllFeaturesTabLabel = (state: RootState) => config(state).allFeaturesTabLabel ?? allFeatures;
/**
 * Has no default, so callers must handle undefined.
 */
export const getApiUrl = (state: RootState): string | undefined => config(state).apiUrl;
export const getHelpLine = (state: RootState): HelpLine => config(state).helpLine ?? emptyRecord;
export const getErrorSupportDeeplink = (state: RootState) => config(state).errorSupportDeeplink ?? emptyRecord;
export const getOwnershipType = (state: RootState): OwnershipType => config(state).ownershipType ?? emptyRecord;
export const getFeatureDeepLinkBase = (state: RootState) => config(state).featureDeepLinkBase ?? emptyRecord;
export const getRiderDetails = (state: RootState): RiderDetails => config(state).rider ?? emptyRecord;

/**
 * The text is passed as a function that uses the `state` given here. An owner type that isn't
 * configured yields undefined as the text to resolve.
 */
const label = (state: RootState, owner: keyof OwnershipType) =>
  resolveMultiLangStringByState(() => getOwnershipType(state)[owner]?.label, state);

/** Captions above the customer's own policies, and above those that only insure them. */
export const getOwnershipCaptions = (state: RootState): Captions => ({
  owner: label(state, "owner"),
  insured: label(state, "insured"),
});

/** Returns the address of one of the feature's screens, such as "policyList" or "seeAll". Returns "" if it has none. */
export const getDeepLinkAddressByFeatureId = (state: RootState, screenName: string): string =>
  config(state).screensDeepLink?.[screenName] ?? "";

// ---- policies ----

const nothing: FeaturePolicies = { policies: emptyList, ihPolicies: emptyRecord, isError: false };

/**
 * Also false before the policy slice exists, so false alone doesn't mean that policies have been
 * loaded.
 */
export const getPolicyLoading = (state: RootState): boolean => state["vimo-insurance"]?.policy?.isLoading ?? false;
export const getPolicyMapping = (state: RootState): PolicyMapping =>
  state["vimo-insurance"]?.policy?.policyMapping ?? emptyRecord;

/** Ids may come from links, so they could also be names like "constructor". */
export const getFeaturePolicies = (mapping: PolicyMapping, featureId: string): FeaturePolicies =>
  (Object.hasOwn(mapping, featureId) && mapping[featureId]) || nothing;
