import { defineFeature } from "@/framework/defineFeature";
import type { WebViewConfig } from "@/src/shared/webPages/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<WebViewConfig>(
  "vimo-webview",
  { outlivesCustomer: true },
);
