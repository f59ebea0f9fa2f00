import { createSelector } from "@reduxjs/toolkit";
import { sortBy } from "es-toolkit/array/sortBy";
import type { RootState } from "@/framework/state";
import { lineSelectors } from "../lineSelectors";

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
} = lineSelectors((state) => state["vimo-gi"]);

export const getPncUploadDocUrl = (state: RootState): string | undefined => state["vimo-gi"]?.config?.pncUploadDocUrl;

/** The groups of cards, sorted by `order`. Groups without it come last. */
export const getCardCategories = createSelector([getPolicyCategory], (categories) =>
  sortBy(categories, [({ order = Number.POSITIVE_INFINITY }) => order]),
);
