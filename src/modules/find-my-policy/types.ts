// The settings from the server for adding a policy that the app doesn't show yet.
import type { FeatureConfig } from "@/framework/state";
import type { MultiLanguageText } from "@/net/multiLanguage";

export interface FindMyPolicyPage {
  /** The host of the link that opens it, without hyphens. */
  id: string;
  /** May hold `${language}`, `${env}` and `${jovId}`. */
  url?: string;
  label?: MultiLanguageText;
}

export interface FindMyPolicyConfig extends FeatureConfig {
  ui?: FeatureConfig["ui"] & { featureList?: readonly FindMyPolicyPage[] };
  /** Without its scheme. */
  findMyPolicyDeepLink?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "find-my-policy"?: { config?: FindMyPolicyConfig };
  }
  interface NamedOperations {
    /** The link to the page on which customers add a policy. */
    getFindMyPolicyDeepLink(state: RootState): string;
  }
}
