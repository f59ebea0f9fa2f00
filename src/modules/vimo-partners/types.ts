// The services of the insurer's partners, as the server lists them.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { FeatureGroup } from "@/src/shared/policies/types";

export interface PartnerFeature {
  /** Customers have a service when their record names its id. */
  id: string;
  label?: MultiLanguageText;
  iconKey?: string;
  deepLink?: string | LinkTemplate;
  /** The host of a short link that opens `deepLink`. */
  alias?: string;
  /** False hides the service. The partners' hub lists only what says true. */
  visible?: boolean;
  /** "root": among the home screen's icons. "myPrivileges": its card on the privileges tab may have a red dot. */
  groupIds?: readonly string[];
  /** A red dot shows until the customer has opened the service. */
  enableNewFeatureDot?: boolean;
  /** The red dot of its card never goes. */
  isAlwaysShowDot?: boolean;
  /** Not where all services show. */
  isHidden?: boolean;
  /** Where all services show: the tab that this one stands on. */
  featureGroup?: FeatureGroup;
}

export interface PartnersSection {
  /** How many of them the home screen shows. Only the first section's counts. */
  numberOfIcons?: number;
  features?: readonly PartnerFeature[];
}

export interface PartnersConfig extends FeatureConfig {
  sections?: readonly PartnersSection[];
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-partners"?: { config?: PartnersConfig };
  }
  interface NamedOperations {
    /** Those of all sections. */
    getPartnerFeatures(state: RootState): readonly PartnerFeature[];
  }
}
