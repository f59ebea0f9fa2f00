import { defineFeature } from "@/framework/defineFeature";
import type { WebViewConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<WebViewConfig>("vimo-webview");
