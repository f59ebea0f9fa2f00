// Cards of life policies, for the lists of policies.

import { isLapsedPolicy } from "@/src/shared/policies/isLapsedPolicy";
import * as selectors from "@/src/shared/policies/life/selectors";
import { findList } from "@/src/shared/policies/lineSelectors";
import { PolicyListSection, type SectionProps } from "@/src/shared/policies/PolicyListSection";
import { groupByCategory } from "@/src/shared/policies/policyGroups";
import { listKey } from "@/src/shared/policies/policyLine";
import type { PolicyLinks, SectionOptions } from "@/src/shared/policies/sectionOptions";
import { getOwnershipCaptions } from "@/src/shared/policies/selectors";
import { lifeLine } from "./policyLine";

const links: PolicyLinks = {
  host: "vimo-life",
  getFeatures: selectors.getFeatures,
  getFeatureDeepLinkBase: selectors.getFeatureDeepLinkBase,
};

const inForce: SectionOptions = {
  product: "Life",
  countedAs: "LIFE",
  lob: "LHK",
  getPolicies: (state, request) => findList(selectors.getPolicyListMap(state), listKey(lifeLine, request)),
  hasFailed: (state, request) => Object.hasOwn(selectors.getFetchPolicyErrorMap(state), listKey(lifeLine, request)),
  getGroups: (policies, state) => groupByCategory(policies, selectors.getCardCategories(state)),
  shows: (policy) => !isLapsedPolicy(policy),
  getCaptions: getOwnershipCaptions,
  getRiderDetails: selectors.getRiderDetails,
  showsSteps: true,
  supportedProps: ["onPressPolicy", "includePolicyNumbers", "isMyPrivilegeEntry"],
  getLinks: () => links,
};

const lapsed: SectionOptions = { ...inForce, loggedAs: "LHK Lapsed", shows: isLapsedPolicy, isLapsed: true };

export const PolicySection = (props: SectionProps) => <PolicyListSection {...props} row={inForce} />;
export const LapsedPolicySection = (props: SectionProps) => <PolicyListSection {...props} row={lapsed} />;
