// The insurance services' settings from the server.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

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

export interface HelpLine {
  helpLineNumber?: string;
  helpLineLabel?: MultiLanguageText;
}

interface Labelled {
  label?: MultiLanguageText;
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
  ownershipType?: { owner?: Labelled; insured?: Labelled };
  /** Lies under the links of a line's own features. */
  featureDeepLinkBase?: LinkTemplate;
  rider?: Labelled & { icon?: string };
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-insurance"?: { config?: InsuranceConfig };
  }
}
