import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

export interface ContactCenterConfig extends FeatureConfig {
  /** The link to the contact centre's page. `${token}` stands for the customer's token. */
  contactCenterDeeplink?: string | LinkTemplate;
  /** The link by which other features open the contact centre. */
  contactCenterDeeplinkAlias?: string | LinkTemplate;
}

declare module "@/framework/state" {
  interface RootState {
    "contact-center"?: { config?: ContactCenterConfig };
  }
  interface NamedOperations {
    getContactCenterDeepLink(state: RootState): string | LinkTemplate;
    getContactCenterDeepLinkUrl(state: RootState): string;
    getContactCenterDeepLinkAlias(state: RootState): string | LinkTemplate;
    getContactCenterDeepLinkAliasUrl(state: RootState): string;
  }
}
