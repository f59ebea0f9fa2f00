// The insurance services' settings from the server, and the customer's policies.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { IhType } from "./actions/policyActions";
import type { Policy, PolicyRecord } from "./policyLists";

export interface FeatureGroup {
  id?: string;
  label?: MultiLanguageText;
  order?: number;
  isHidden?: boolean;
}

/** A service that the customer may have. Its id is also that of the list of policies that it concerns. */
export interface InsuranceFeature {
  id: string;
  label?: MultiLanguageText;
  iconKey?: string;
  /** Only false hides the service. */
  visible?: boolean;
  isHidden?: boolean;
  /** Not among the home screen's icons. */
  isHiddenFromHomeInsuranceFeaturesList?: boolean;
  /** Where all services show: the tab that this one stands on. */
  featureGroup?: FeatureGroup;
  /** Without one, the service opens its list of policies. */
  deepLink?: string | LinkTemplate;
  /** What a policy on its list opens. */
  policyDeepLink?: LinkTemplate;
  /** A red dot shows until the customer has opened the service. */
  enableNewFeatureDot?: boolean;
  /** A red dot shows while there are webinars that the customer hasn't seen. */
  enableMuleNewFeatureDot?: boolean;
}

/** The hotline of each company, by its entity code. */
export interface HelpLine {
  /** Shown in this order. */
  helpLineNumber?: Readonly<Record<string, string>>;
  helpLineLabel?: Readonly<Record<string, MultiLanguageText>>;
}

interface Labelled {
  label?: MultiLanguageText;
}

/** What stands over the customer's own policies, and over those that only insure him. */
export interface OwnershipType {
  owner?: Labelled;
  insured?: Labelled;
}

/** The same, in the customer's language. */
export type Captions = Record<keyof OwnershipType, string>;

/** What stands over the riders on a card, and the picture before each. */
export interface RiderDetails extends Labelled {
  icon?: string;
}

export interface InsuranceConfig extends FeatureConfig {
  features?: readonly InsuranceFeature[];
  /** How many of them the home screen shows. */
  numberOfIcons?: number;
  allFeaturesTabLabel?: MultiLanguageText;
  /** The addresses of the feature's screens, `<host>/<path>`, by their names. */
  screensDeepLink?: Readonly<Record<string, string>>;
  /** The list of policies. */
  apiUrl?: string;
  helpLine?: HelpLine;
  errorSupportDeeplink?: string | LinkTemplate;
  ownershipType?: OwnershipType;
  /** Lies under the links of a line's own features. */
  featureDeepLinkBase?: LinkTemplate;
  rider?: RiderDetails;
}

/** What the service sent for one feature. */
export interface FeaturePolicies {
  policies: readonly PolicyRecord[];
  /** The individual health policies among them, as the lines handed them over. */
  ihPolicies: Readonly<Partial<Record<IhType, readonly Policy[]>>>;
  isError: boolean;
}

export type PolicyMapping = Readonly<Record<string, FeaturePolicies>>;

export interface PolicyState {
  policyMapping: PolicyMapping;
  /** A policy's page is on its way. */
  isLoading: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-insurance"?: { config?: InsuranceConfig; policy?: PolicyState };
  }
}
