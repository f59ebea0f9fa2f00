// The services of the insurer's partners, as the server lists them.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { FeatureGroup } from "@/src/shared/policies/types";

export interface PartnerFeature {
  /** The customer has the service if their record contains this id. */
  id: string;
  label?: MultiLanguageText;
  iconKey?: string;
  deepLink?: string | LinkTemplate;
  /** The host of a short link that opens `deepLink`. */
  alias?: string;
  /** False hides the service. The partners' hub only shows services with true. */
  visible?: boolean;
  /**
   * With "root", the service is among the home screen's icons. With "myPrivileges", its card in "My Privileges" may
   * have a red dot.
   */
  groupIds?: readonly string[];
  /** Shows a red dot until the customer has opened the service. */
  enableNewFeatureDot?: boolean;
  /** Keeps the red dot on the card in "My Privileges", even after the customer has opened the service. */
  isAlwaysShowDot?: boolean;
  /** Hides the service on the page with all services. */
  isHidden?: boolean;
  /** The service's group on the page with all services. */
  featureGroup?: FeatureGroup;
}

export interface PartnersSection {
  /** The number of services that the home screen shows. Only used in the first section. */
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
    /** Returns the services of all sections. */
    getPartnerFeatures(state: RootState): readonly PartnerFeature[];
  }
}
