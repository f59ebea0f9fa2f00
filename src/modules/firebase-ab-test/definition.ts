import { defineFeature } from "@/framework/defineFeature";
import type { ABTestConfig } from "@/src/shared/analytics/experimentTypes";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<ABTestConfig>("firebase-ab-test");
