// The settings of the flows that many features share.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

export interface CommonConfig extends FeatureConfig {
  banner?: { detailsDeepLink?: string | LinkTemplate };
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-common"?: { config?: CommonConfig };
  }
}
