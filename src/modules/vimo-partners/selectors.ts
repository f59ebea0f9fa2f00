import { createSelector } from "@reduxjs/toolkit";
import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { PartnerFeature, PartnersSection } from "./types";

export const getSections = (state: RootState): readonly PartnersSection[] =>
  state["vimo-partners"]?.config?.sections ?? emptyList;

/** Returns the services of all sections. */
export const getFeatures = createSelector([getSections], (sections): readonly PartnerFeature[] =>
  sections.flatMap(({ features }) => features ?? []),
);
