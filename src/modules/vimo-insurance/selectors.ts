import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { InsuranceConfig, InsuranceFeature } from "./types";

const allFeatures = { en: "All", zh: "全部" };

const config = (state: RootState): InsuranceConfig => state["vimo-insurance"]?.config ?? emptyRecord;

export const getFeatures = (state: RootState): readonly InsuranceFeature[] => config(state).features ?? emptyList;
export const getNumberOfIcons = (state: RootState): number => config(state).numberOfIcons ?? 0;
export const getAllFeaturesTabLabel = (state: RootState) => config(state).allFeaturesTabLabel ?? allFeatures;
export const getApiUrl = (state: RootState): string | undefined => config(state).apiUrl;
export const getHelpLine = (state: RootState) => config(state).helpLine ?? emptyRecord;
export const getErrorSupportDeeplink = (state: RootState) => config(state).errorSupportDeeplink ?? emptyRecord;
export const getOwnershipType = (state: RootState) => config(state).ownershipType ?? emptyRecord;
export const getFeatureDeepLinkBase = (state: RootState) => config(state).featureDeepLinkBase ?? emptyRecord;
export const getRiderDetails = (state: RootState) => config(state).rider ?? "";

/** Where one of the feature's screens is: "policyList", "seeAll" … "" when it has no address. */
export const getDeepLinkAddressByFeatureId = (state: RootState, screenName: string): string =>
  config(state).screensDeepLink?.[screenName] ?? "";
