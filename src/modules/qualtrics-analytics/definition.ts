import { defineFeature } from "@/framework/defineFeature";
import type { SurveyConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<SurveyConfig>(
  "qualtrics-analytics",
  { outlivesCustomer: true },
);
