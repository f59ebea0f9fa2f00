// Policies of a kind that this version of the app doesn't know. The customer sees that they are there, and whom to ask.
import { createSelector } from "@reduxjs/toolkit";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { filterByRegex } from "@/src/shared/policies/filterByRegex";
import { flatten } from "@/src/shared/policies/filterPolicies";
import type { LineConfig } from "@/src/shared/policies/lineSelectors";
import type { PolicyGroup } from "@/src/shared/policies/policyGroups";
import type { Policy } from "@/src/shared/policies/policyLists";
import type { SectionRow } from "@/src/shared/policies/sectionRow";
import * as selectors from "@/src/shared/policies/selectors";
import "@/src/shared/policies/texts";

/** The list of all policies. Others are for what the app does with a policy, which it can't with these. */
export const MY_POLICY = "mypolicy";

/** A line that isn't loaded takes none. */
const lineConfig = (name: "vimo-life" | "vimo-gi" | "vimo-tenholt" | "vimo-eb-revamp") => (state: RootState) =>
  state[name] && (state[name].config ?? emptyRecord);

function takenBy(line: LineConfig | undefined, policies: readonly Policy[]): readonly Policy[] {
  if (!line) return emptyList;
  try {
    return filterByRegex(policies, line.filterPolicyListByRegex);
  } catch {
    // The line itself tells that it can't say which are its own.
    return policies;
  }
}

/** A line may leave out some of its own, such as those of a policy's other members. They aren't among these. */
export const getOtherPolicies = createSelector(
  [
    (state: RootState) => selectors.getFeaturePolicies(selectors.getPolicyMapping(state), MY_POLICY).policies,
    lineConfig("vimo-life"),
    lineConfig("vimo-gi"),
    lineConfig("vimo-tenholt"),
    lineConfig("vimo-eb-revamp"),
  ],
  (records, ...lines): readonly Policy[] => {
    const policies = records.map(flatten({})).filter(({ policyNumber }) => policyNumber);
    const taken = new Set(lines.flatMap((line) => takenBy(line, policies)));
    return policies.filter((policy) => !taken.has(policy));
  },
);

const getGroups = createSelector(
  [(policies: readonly Policy[]) => policies, (_policies, state: RootState) => getLanguage(state)],
  (policies, locale): readonly PolicyGroup[] => [
    {
      key: "others",
      title: t("UI_INSURANCE_OTHER_POLICIES", { locale }),
      policies: policies.map((policy) => ({ ...policy, icon: "images/icon_shield_2.png" })),
    },
  ],
);

export const otherPolicies: SectionRow = {
  product: "Other",
  countedAs: "OTHER",
  // The wellness programme's own list has only what it knows.
  getPolicies: (state, { services = [] }) => (services.length > 0 ? emptyList : getOtherPolicies(state)),
  getGroups,
  getCaptions: selectors.getOwnershipCaptions,
};
