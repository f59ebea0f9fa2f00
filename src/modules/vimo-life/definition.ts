import { defineFeature } from "@/framework/defineFeature";
import type { LifeConfig } from "@/src/shared/policies/life/types";

export const { definition, appendServerConfig, configReducer } = defineFeature<LifeConfig>("vimo-life");
