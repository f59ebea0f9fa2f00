import { defineFeature } from "@/framework/defineFeature";
import type { InsuranceConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<InsuranceConfig>(
  "vimo-insurance",
  { resetOnSignOut: true },
);
