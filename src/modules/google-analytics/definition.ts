import { defineFeature } from "@/framework/defineFeature";
import type { AnalyticsConfig } from "@/src/shared/analytics/types";

const initial: AnalyticsConfig = { gaPreviousScreen: { label: "", screenId: "" } };

export const {
  definition,
  APPEND_SERVER_CONFIG,
  appendServerConfig,
  configReducer: settingsReducer,
} = defineFeature("google-analytics", { initial });
