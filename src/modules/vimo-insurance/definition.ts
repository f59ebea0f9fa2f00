/*
 * Creates the feature's definition, with the action and reducer for its server configuration.
 */
import { defineFeature } from "@/framework/defineFeature";
import type { InsuranceConfig } from "@/src/shared/policies/types";

export const { definition, appendServerConfig, configReducer } = defineFeature<InsuranceConfig>("vimo-insurance");
