// The line's cards on the lists of policies.
import { isLapsedPolicy } from "@/net/policyRoles";
import { CardSection, type SectionProps } from "@/src/modules/vimo-insurance/policies/CardSection";
import { findList } from "@/src/modules/vimo-insurance/policies/lineSelectors";
import { groupByCategory } from "@/src/modules/vimo-insurance/policies/policyGroups";
import { listKey } from "@/src/modules/vimo-insurance/policies/policyLine";
import type { PolicyLinks, SectionRow } from "@/src/modules/vimo-insurance/policies/sectionRow";
import { getOwnershipCaptions } from "@/src/modules/vimo-insurance/selectors";
import { lifeLine } from "./policyLine";
import * as selectors from "./selectors";

const links: PolicyLinks = {
  host: "vimo-life",
  getFeatures: selectors.getFeatures,
  getFeatureDeepLinkBase: selectors.getFeatureDeepLinkBase,
};

const inForce: SectionRow = {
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
  heeds: ["onPressPolicy", "includePolicyNumbers", "isMyPrivilegeEntry"],
  getLinks: () => links,
};

const lapsed: SectionRow = { ...inForce, loggedAs: "LHK Lapsed", shows: isLapsedPolicy, isLapsed: true };

export const PolicySection = (props: SectionProps) => <CardSection {...props} row={inForce} />;
export const LapsedPolicySection = (props: SectionProps) => <CardSection {...props} row={lapsed} />;
