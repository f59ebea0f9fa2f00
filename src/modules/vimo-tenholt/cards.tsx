// Cards of this line alone. No list uses them: lists show its policies together with all other individual health
// policies.

import { healthGroups, healthLinks } from "@/src/shared/policies/healthPolicies";
import { findList } from "@/src/shared/policies/lineSelectors";
import { PolicyListSection, type SectionProps } from "@/src/shared/policies/PolicyListSection";
import type { PolicyLinks, SectionOptions } from "@/src/shared/policies/sectionOptions";
import { getOwnershipCaptions } from "@/src/shared/policies/selectors";
import * as selectors from "@/src/shared/policies/tenholt/selectors";

const links: PolicyLinks = {
  ...healthLinks,
  host: "vimo-tenholt",
  getFeatures: selectors.getFeatures,
  getFeatureDeepLinkBase: selectors.getFeatureDeepLinkBase,
  hasOwnLinksOnly: true,
};

const row: SectionOptions = {
  product: "TENHOLT Plus",
  countedAs: "TENHOLT",
  lob: "G4HK",
  getPolicies: (state, { featureId }) => findList(selectors.getPolicyListMap(state), featureId),
  hasFailed: (state, { featureId }) => Object.hasOwn(selectors.getFetchPolicyErrorMap(state), featureId),
  getGroups: healthGroups,
  getCaptions: getOwnershipCaptions,
  getRiderDetails: selectors.getRiderDetails,
  getLinks: () => links,
};

export const PolicySection = (props: SectionProps) => <PolicyListSection {...props} row={row} />;
