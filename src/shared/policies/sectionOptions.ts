// Describes how sections of policy cards differ. Each line has a row for every section that it adds to the lists.
import type { ComponentType } from "react";
import type { RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { PolicyRequest } from "./actions/policyActions";
import type { LineFeature } from "./lineSelectors";
import type { CardChoice, CardRules, PolicyGroup } from "./policyGroups";
import type { Policy } from "./policyTypes";
import type { Captions, RiderDetails } from "./types";

/** The links that the cards of one line open. */
export interface PolicyLinks {
  getFeatures(state: RootState): readonly LineFeature[];
  getFeatureDeepLinkBase(state: RootState): LinkTemplate;
  /** The host of the link for features that aren't configured. */
  host: string;
  /**
   * More values for the query of the link for features that aren't configured. It always has the policy's number and
   * entity code.
   */
  query?(policy: Policy): Record<string, string | undefined>;
  /**
   * If true, cards open only the line's own links: neither the step-bonus programme's page, nor the `policyDeepLink` of
   * an insurance service.
   */
  hasOwnLinksOnly?: boolean;
  /** The entity code for policies that have none. */
  entityCode?: string;
  /** Adds or replaces values for the placeholders in configured links. */
  values?(policy: Policy): Record<string, string | undefined>;
}

export interface SectionOptions extends CardRules {
  /** The name in analytics. */
  product: string;
  /** The name in the log: "LIFE Policy Count: 3". */
  countedAs?: string;
  /** The name in the log if the feature's list doesn't include this section. By default, it's `countedAs`. */
  loggedAs?: string;
  /** The first letters of the line's entity codes, as in the customer's list of features. */
  lob?: string;
  /** Returns undefined while the list loads. */
  getPolicies(state: RootState, request: PolicyRequest): readonly Policy[] | undefined;
  hasFailed?(state: RootState, request: PolicyRequest): boolean;
  /** Must return the same object while nothing changes. */
  getGroups(policies: readonly Policy[], state: RootState): readonly PolicyGroup[];
  /** The captions above the owned and the insured policies. */
  getCaptions?(state: RootState): Captions;
  /** Without it, cards show no riders. */
  getRiderDetails?(state: RootState): RiderDetails;
  /** Shown above the groups. */
  Heading?: ComponentType;
  showsSteps?: boolean;
  isLapsed?: boolean;
  /** If true, the cards are grey and can't be pressed. A list with only such cards counts as empty. */
  isDisabled?: boolean;
  /** The props of the list that apply to this section. It ignores the others. */
  supportedProps?: readonly (keyof CardChoice | "onPressPolicy")[];
  getLinks(policy: Policy): PolicyLinks;
}
