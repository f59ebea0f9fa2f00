import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

export interface ContactCenterConfig extends FeatureConfig {
  /** The page of the contact centre, which knows the customer by his token. */
  contactCenterDeeplink?: string | LinkTemplate;
  /** By this link any feature leads there. */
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
