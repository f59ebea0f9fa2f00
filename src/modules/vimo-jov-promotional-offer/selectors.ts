import { createSelector } from "@reduxjs/toolkit";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { buildSetting } from "@/platform/device/buildSettings";
import { getRemoteConfigsByKey, getVariantConfigsByModuleComp } from "@/src/shared/analytics/experimentSelectors";
import { definition } from "./definition";
import { type Experiment, isOffered } from "./experiment";
import type { PromoConfig } from "./types";

const config = (state: RootState): PromoConfig => state["vimo-jov-promotional-offer"]?.config ?? emptyRecord;
const fetched = (state: RootState) => state["vimo-jov-promotional-offer"]?.promo?.fetchPromo;

export const getHomeComponentPriority = (state: RootState): number => config(state).homeComponent?.priority ?? 300;
export const getHomeComponentCurveBg = (state: RootState): boolean => config(state).homeComponent?.curveBg ?? false;
export const getListingDeepLink = (state: RootState) => config(state).listingDeepLink ?? emptyRecord;

export const getPromoData = (state: RootState) => fetched(state)?.data ?? emptyList;
export const getPromoProfile = (state: RootState): string => fetched(state)?.profile ?? "";

const getVariants = (state: RootState) =>
  getVariantConfigsByModuleComp(state, definition.moduleName, "PromotionalOfferSection");

export const getExperiment: (state: RootState) => Experiment = createSelector(
  [
    () => buildSetting("IS_ENABLE_AB_TEST") === "true",
    getVariants,
    (state: RootState) => getRemoteConfigsByKey(state, getVariants(state).remoteConfigName ?? ""),
  ],
  (isOn, variants, value) => ({ isOn, config: variants, value }),
);

/** Returns the offers that the customer's group in an A/B test may see. */
export const getOffers = createSelector([getPromoData, getExperiment], (offers, experiment) =>
  offers.filter((offer) => isOffered(offer, experiment)),
);
