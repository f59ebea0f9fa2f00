// Code for all cards of individual health policies, whichever line they come from.
import { weakMapMemoize } from "@reduxjs/toolkit";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import type { PolicyGroup } from "./policyGroups";
import type { Policy } from "./policyTypes";
import type { PolicyLinks } from "./sectionOptions";
import "./tenholt/texts";

const oneGroup = weakMapMemoize((policies: readonly Policy[], title: string): readonly PolicyGroup[] => [
  { key: "health", title, policies: policies.map((policy) => ({ ...policy, icon: "images/medical-service.png" })) },
]);

/** Puts all policies into one group. */
export const healthGroups = (policies: readonly Policy[], state: RootState): readonly PolicyGroup[] =>
  oneGroup(policies, t("UI_TENHOLT_HOME_TITLE", { locale: getLanguage(state) }));

/** The service needs the member and dependent numbers, too, to identify a health policy. */
export const healthLinks = {
  entityCode: "G4HK",
  query: ({ certificateNumber, dependentNumber }) => ({ memberNumber: certificateNumber, dependentNumber }),
} satisfies Partial<PolicyLinks>;
