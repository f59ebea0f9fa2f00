// The insurance services' settings from the server, and the customer's policies.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { IhType } from "./actions/policyActions";
import type { Policy, PolicyRecord } from "./policyTypes";

export interface FeatureGroup {
  id?: string;
  label?: MultiLanguageText;
  order?: number;
  isHidden?: boolean;
}

/** A service that customers may have. Its id is also the id of its list of policies. */
export interface InsuranceFeature {
  id: string;
  label?: MultiLanguageText;
  iconKey?: string;
  /** Only false hides the service. */
  visible?: boolean;
  isHidden?: boolean;
  /** If true, the home screen doesn't show the service. */
  isHiddenFromHomeInsuranceFeaturesList?: boolean;
  /** The tab of the service on the page with all services. */
  featureGroup?: FeatureGroup;
  /** Without one, the service opens its list of policies. */
  deepLink?: string | LinkTemplate;
  /** The link that a policy on the service's list opens. */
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

/** The captions above the customer's own policies, and above those that only insure them. */
export interface OwnershipType {
  owner?: Labelled;
  insured?: Labelled;
}

/** The captions in the customer's language. */
export type Captions = Record<keyof OwnershipType, string>;

/** The title above the riders on a card, and the icon before each of them. */
export interface RiderDetails extends Labelled {
  icon?: string;
}

export interface InsuranceConfig extends FeatureConfig {
  features?: readonly InsuranceFeature[];
  /** The number of services on the home screen. */
  numberOfIcons?: number;
  allFeaturesTabLabel?: MultiLanguageText;
  /** The addresses of the feature's screens, `<host>/<path>`, by their names. */
  screensDeepLink?: Readonly<Record<string, string>>;
  /** The address of the service for policies. */
  apiUrl?: string;
  helpLine?: HelpLine;
  errorSupportDeeplink?: string | LinkTemplate;
  ownershipType?: OwnershipType;
  /**
   * The parts that the links of individual health policies have in common. The rest is in the settings of their lines.
   */
  featureDeepLinkBase?: LinkTemplate;
  rider?: RiderDetails;
}

/** The policies that the service sent for one feature. */
export interface FeaturePolicies {
  policies: readonly PolicyRecord[];
  /** The individual health policies among them, by line of business, after the line has converted them. */
  ihPolicies: Readonly<Partial<Record<IhType, readonly Policy[]>>>;
  isError: boolean;
}

export type PolicyMapping = Readonly<Record<string, FeaturePolicies>>;

export interface PolicyState {
  policyMapping: PolicyMapping;
  /** True while a service for a policy opens. */
  isLoading: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-insurance"?: { config?: InsuranceConfig; policy?: PolicyState };
  }
}
