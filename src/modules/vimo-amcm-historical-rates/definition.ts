import { defineFeature } from "@/framework/defineFeature";
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

interface Content {
  subtitle?: Readonly<Record<string, string>>;
  label?: Readonly<Record<string, string>>;
}

interface HistoricalRatesConfig extends FeatureConfig {
  /** The link to the page with the rates. Its query also has the texts of the row that opens it. */
  planListDeepLink?: string | (LinkTemplate & { query?: { content?: Content } });
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-amcm-historical-rates"?: { config?: HistoricalRatesConfig };
  }
  interface NamedOperations {
    getHistoricalRatesDeepLinkUrl(state: RootState): string;
  }
}

export const { definition, appendServerConfig, configReducer } =
  defineFeature<HistoricalRatesConfig>("vimo-amcm-historical-rates");
