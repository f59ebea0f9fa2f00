import type { FeatureConfig } from "@/framework/state";

export interface CustomerProfileConfig extends FeatureConfig {
  /** A link without its scheme. */
  reloginDialogDeepLink?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-customer-profile"?: { config?: CustomerProfileConfig };
  }
}
