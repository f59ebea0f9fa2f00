import { defineFeature } from "@/framework/defineFeature";
import type { EbRevampConfig } from "@/src/shared/policies/groupCards/types";

export const { definition, appendServerConfig, configReducer } = defineFeature<EbRevampConfig>("vimo-eb-revamp");
