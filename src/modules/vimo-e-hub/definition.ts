import { defineFeature } from "@/framework/defineFeature";
import type { EHubConfig } from "@/src/shared/partners/types";

export const { definition, appendServerConfig, configReducer } = defineFeature<EHubConfig>("vimo-e-hub");
