import { defineFeature } from "@/framework/defineFeature";
import { asRecords, asText, asTextPerLanguage } from "@/net/readFields";
import type { InsuranceConfig, InsuranceFeature } from "@/src/shared/policies/types";

const feature = defineFeature<InsuranceConfig>("vimo-insurance");
export const { definition, configReducer } = feature;

const readFeatures = asRecords<InsuranceFeature>({ id: asText, label: asTextPerLanguage, iconKey: asText });

/** The home screen draws the services: one that can't be read costs it no other. */
export function appendServerConfig(config: Partial<InsuranceConfig>) {
  if (!("features" in config)) return feature.appendServerConfig(config);
  return feature.appendServerConfig({ ...config, features: readFeatures(config.features) ?? [] });
}
