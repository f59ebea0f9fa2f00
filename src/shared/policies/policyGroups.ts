// Sorts a line's policies into groups, and selects the cards to show.
import { weakMapMemoize } from "@reduxjs/toolkit";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { PolicyCategory } from "./lineSelectors";
import { isInsuredPolicy, isOwnerPolicy } from "./policyRoles";
import type { Policy } from "./policyTypes";
import { byTexts } from "./textOrder";

export interface PolicyGroup {
  key: string;
  title?: MultiLanguageText;
  policies: readonly Policy[];
}

/** Policies without a category are shown in this one, after the others. */
const OTHERS = "UNIT_LINK_PRODUCT";

export const categoryOf = ({ policyCategory }: Policy): string => policyCategory || OTHERS;

const byCategoryAndName = byTexts<Policy>(
  ({ policyCategory }) => policyCategory,
  ({ policyName }) => resolveMultiLangStringByLang(policyName, "en"),
);

/**
 * Returns one group for each category, in the order of `categories`. Sorts each list only once, however many screens
 * show it.
 */
export const groupByCategory = weakMapMemoize(
  (policies: readonly Policy[], categories: readonly PolicyCategory[]): readonly PolicyGroup[] => {
    const sorted = [...policies].sort(byCategoryAndName);
    return categories.map(({ category, label }, index) => ({
      key: `${category}-${index}`,
      title: label,
      policies: sorted.filter((policy) => categoryOf(policy) === category),
    }));
  },
);

/** Filters that the screen with the list can set. */
export interface CardChoice {
  includePolicyNumbers?: readonly string[];
  /** Only groups with a policy of the step-bonus programme. */
  isMyPrivilegeEntry?: boolean;
}

export interface ShownGroup extends PolicyGroup {
  owned: readonly Policy[];
  insured: readonly Policy[];
}

export interface CardRules {
  /** Without it, all policies are shown. */
  shows?(policy: Policy, featureId: string): boolean;
  /** Also shows groups in which the customer is neither owner nor insured. */
  showsAllGroups?: boolean;
}

/** Returns the groups and policies to show, with the owned and the insured policies apart. */
export function chooseCards(
  groups: readonly PolicyGroup[],
  { shows = () => true, showsAllGroups }: CardRules,
  featureId: string,
  { includePolicyNumbers, isMyPrivilegeEntry }: CardChoice,
): ShownGroup[] {
  const numbers = includePolicyNumbers && new Set(includePolicyNumbers);
  const isChosen = (policy: Policy) => (!numbers || numbers.has(policy.policyNumber ?? "")) && shows(policy, featureId);
  return groups
    .map((group) => {
      const policies = group.policies.filter(isChosen);
      return { ...group, policies, owned: policies.filter(isOwnerPolicy), insured: policies.filter(isInsuredPolicy) };
    })
    .filter(({ policies, owned, insured }) => {
      if (policies.length === 0) return false;
      if (isMyPrivilegeEntry && !policies.some(({ jovGoalPolicy }) => jovGoalPolicy === "Y")) return false;
      return showsAllGroups || owned.length + insured.length > 0;
    });
}
