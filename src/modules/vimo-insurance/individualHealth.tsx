// Cards of individual health policies. These come from two lines, which store them with `storeIhPolicies` after each
// response.
import { weakMapMemoize } from "@reduxjs/toolkit";
import { healthGroups, healthLinks } from "@/src/shared/policies/healthPolicies";
import { isLapsedPolicy } from "@/src/shared/policies/isLapsedPolicy";
import { getFeatures as getLifeFeatures } from "@/src/shared/policies/life/selectors";
import { PolicyListSection, type SectionProps } from "@/src/shared/policies/PolicyListSection";
import type { Policy } from "@/src/shared/policies/policyTypes";
import type { PolicyLinks, SectionOptions } from "@/src/shared/policies/sectionOptions";
import * as selectors from "@/src/shared/policies/selectors";
import { getFeatures as getTenholtFeatures } from "@/src/shared/policies/tenholt/selectors";
import type { FeaturePolicies } from "@/src/shared/policies/types";

/**
 * Returns the same array as long as the stored object is the same. A new array at each call would
 * look like a change to whoever compares by identity. A line that hasn't stored its policies yet
 * counts as empty.
 */
const flattenIhPolicies = weakMapMemoize(({ LIFE = [], TENHOLT = [] }: FeaturePolicies["ihPolicies"]): Policy[] => [
  ...LIFE,
  ...TENHOLT,
]);

const { getFeatureDeepLinkBase } = selectors;
const lifeLinks: PolicyLinks = {
  ...healthLinks,
  host: "vimo-life",
  getFeatures: getLifeFeatures,
  getFeatureDeepLinkBase,
};
const tenholtLinks: PolicyLinks = {
  ...healthLinks,
  host: "vimo-tenholt",
  getFeatures: getTenholtFeatures,
  getFeatureDeepLinkBase,
  hasOwnLinksOnly: true,
  values: () => ({ planCode: "" }),
};

/**
 * What both sections have in common, as `lapsed` is derived from it.
 */
const inForce: SectionOptions = {
  product: "IH",
  // The policies are stored per feature, so each list shows only those stored for its own
  // `featureId`.
  getPolicies: (state, { featureId }) =>
    flattenIhPolicies(selectors.getFeaturePolicies(selectors.getPolicyMapping(state), featureId).ihPolicies),
  getGroups: healthGroups,
  // The exact opposite of the test in `lapsed`, so a policy is in one of the two sections and
  // never in both.
  shows: (policy) => !isLapsedPolicy(policy),
  getCaptions: selectors.getOwnershipCaptions,
  getRiderDetails: selectors.getRiderDetails,
  showsSteps: true,
  supportedProps: ["onPressPolicy", "includePolicyNumbers"],
  // Decided by the policy itself, not by the line that stored it. Any other code, or none, gets
  // the life links.
  getLinks: ({ entityCode }) => (entityCode === "G4HK" ? tenholtLinks : lifeLinks),
};

/**
 * The overrides must follow the spread, or the values of `inForce` would win. Links, groups and
 * supported props stay the same, so a change there applies to lapsed policies too.
 */
const lapsed: SectionOptions = { ...inForce, shows: isLapsedPolicy, showsSteps: false, isLapsed: true };

export const IndividualHealthPolicySection = (props: SectionProps) => <PolicyListSection {...props} row={inForce} />;
export const LapsedIndividualHealthPolicySection = (props: SectionProps) => (
  <PolicyListSection {...props} row={lapsed} />
);
