// The server's settings for the pages on which customers add a policy that the app doesn't show yet.
import type { FeatureConfig } from "@/framework/state";
import type { MultiLanguageText } from "@/net/multiLanguage";

export interface FindMyPolicyPage {
  /** The host of the link that opens the page, without hyphens. */
  id: string;
  /** May contain `${language}`, `${env}` and `${jovId}`. */
  url?: string;
  label?: MultiLanguageText;
}

export interface FindMyPolicyConfig extends FeatureConfig {
  ui?: FeatureConfig["ui"] & { featureList?: readonly FindMyPolicyPage[] };
  /** The link without its scheme. */
  findMyPolicyDeepLink?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "find-my-policy"?: { config?: FindMyPolicyConfig };
  }
  interface NamedOperations {
    /** Returns the link to the page on which customers add a policy. */
    getFindMyPolicyDeepLink(state: RootState): string;
  }
}
