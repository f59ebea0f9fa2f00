import { createSelector } from "@reduxjs/toolkit";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { lineSelectors } from "../lineSelectors";
import type { RiderDetails } from "../types";

export const {
  getPolicyListMap,
  getFetchPolicyErrorMap,
  getPolicyError,
  getPolicyData,
  getIsNoPolicyFound,
  getFeatures,
  getFeatureDeepLinkBase,
  getPolicyCategory,
  getFilterPolicyListByRegex,
  getDocumentAPI,
} = lineSelectors((state) => state["vimo-life"]);

export const getRiderDetails = (state: RootState): RiderDetails => state["vimo-life"]?.config?.rider ?? emptyRecord;
export const getHiddenRiders = (state: RootState): readonly string[] =>
  state["vimo-life"]?.config?.hiddenRiders ?? emptyList;
export const getLifeApiUrl = (state: RootState): string => state["vimo-life"]?.config?.lifeApiUrl ?? "";

/** The groups of cards. Group health isn't among them: it's shown with the other individual health policies. */
export const getCardCategories = createSelector([getPolicyCategory], (categories) =>
  categories.filter(({ category }) => category !== "GROUP_HEALTH_PRODUCT"),
);
