// Cards of general-insurance policies, for the lists of policies.
import { weakMapMemoize } from "@reduxjs/toolkit";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import * as selectors from "@/src/shared/policies/gi/selectors";
import { findList, type PolicyCategory } from "@/src/shared/policies/lineSelectors";
import { PolicyListSection, type SectionProps } from "@/src/shared/policies/PolicyListSection";
import { groupByCategory } from "@/src/shared/policies/policyGroups";
import { listKey } from "@/src/shared/policies/policyLine";
import type { Policy } from "@/src/shared/policies/policyTypes";
import type { PolicyLinks, SectionOptions } from "@/src/shared/policies/sectionOptions";
import { giLine } from "./policyLine";
import { RenewalHeading } from "./RenewalHeading";
import "@/src/shared/policies/texts";

const RENEWAL = "policyrenewal";

const links: PolicyLinks = {
  host: "vimo-gi",
  getFeatures: selectors.getFeatures,
  getFeatureDeepLinkBase: selectors.getFeatureDeepLinkBase,
  // Always the policy's own plan code, never a rider's.
  values: ({ planCode = "" }) => ({ planCode }),
};

const withIcons = weakMapMemoize((policies: readonly Policy[], categories: readonly PolicyCategory[]): Policy[] => {
  const icons = new Map(categories.map(({ category, icon }) => [category, icon]));
  return policies.map((policy) => ({ ...policy, icon: icons.get(policy.policyCategory ?? "") }));
});

function getCaptions(state: RootState) {
  const locale = getLanguage(state);
  return { owner: t("UI_INSURANCE_IS_POLICY_OWNER", { locale }), insured: t("UI_INSURANCE_IS_INSURED", { locale }) };
}

const current: SectionOptions = {
  product: "GI",
  countedAs: "GHK",
  lob: "GHK",
  getPolicies: (state, request) => findList(selectors.getPolicyListMap(state), listKey(giLine, request)),
  hasFailed: (state, request) => Object.hasOwn(selectors.getFetchPolicyErrorMap(state), listKey(giLine, request)),
  getGroups(policies, state) {
    const categories = selectors.getCardCategories(state);
    return groupByCategory(withIcons(policies, categories), categories);
  },
  shows: ({ hasSubmittedRenewalRequest: submitted }, featureId) =>
    featureId !== RENEWAL || !submitted || submitted === "N",
  showsAllGroups: true,
  getCaptions,
  supportedProps: ["onPressPolicy", "includePolicyNumbers", "isMyPrivilegeEntry"],
  getLinks: () => links,
};

/** Policies that the customer has renewed. They are disabled until the payment has arrived. */
const inRenewal: SectionOptions = {
  ...current,
  loggedAs: "GHK Renewal",
  shows: ({ hasSubmittedRenewalRequest }) => hasSubmittedRenewalRequest === "Y",
  Heading: RenewalHeading,
  isDisabled: true,
};

export const GiPolicySection = (props: SectionProps) => <PolicyListSection {...props} row={current} />;
export const RenewalPolicySection = (props: SectionProps) => <PolicyListSection {...props} row={inRenewal} />;
