// What tells one section of policy cards from another. Each line has a row for every section that it adds to the lists.
import type { ComponentType } from "react";
import type { RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { PolicyRequest } from "./actions/policyActions";
import type { LineFeature } from "./lineSelectors";
import type { CardChoice, CardRules, PolicyGroup } from "./policyGroups";
import type { Policy } from "./policyLists";
import type { Captions, RiderDetails } from "./types";

/** Where a tap leads, for the policies of one line. */
export interface PolicyLinks {
  getFeatures(state: RootState): readonly LineFeature[];
  getFeatureDeepLinkBase(state: RootState): LinkTemplate;
  /** Of the link that remains when nothing is configured. */
  host: string;
  /** What its query says beside the policy's number and entity code. */
  query?(policy: Policy): Record<string, string | undefined>;
  /** Cards of the step-bonus programme and links for the insurance services' policies don't concern this line. */
  hasOwnLinksOnly?: boolean;
  /** Stands in for a missing one. */
  entityCode?: string;
  /** More values for the places in configured links, or others. */
  values?(policy: Policy): Record<string, string | undefined>;
}

export interface SectionRow extends CardRules {
  /** In analytics. */
  product: string;
  /** In the log: "LIFE Policy Count: 3". */
  countedAs?: string;
  /** In the log of sections that stay empty, where that says more. */
  loggedAs?: string;
  /** What the companies' codes start with in the customer's table of features. */
  lob?: string;
  /** Nothing while the list is on its way. */
  getPolicies(state: RootState, request: PolicyRequest): readonly Policy[] | undefined;
  hasFailed?(state: RootState, request: PolicyRequest): boolean;
  /** The same object while nothing changes. */
  getGroups(policies: readonly Policy[], state: RootState): readonly PolicyGroup[];
  /** Over the cards of each kind. */
  getCaptions?(state: RootState): Captions;
  /** Without it, cards show no riders. */
  getRiderDetails?(state: RootState): RiderDetails;
  /** Stands over the groups. */
  Heading?: ComponentType;
  showsSteps?: boolean;
  isLapsed?: boolean;
  /** Cards are grey and take no tap. They alone don't make a list worth showing. */
  isDisabled?: boolean;
  /** What it heeds of the list that shows it. */
  heeds?: readonly (keyof CardChoice | "onPressPolicy")[];
  getLinks(policy: Policy): PolicyLinks;
}
