import { defineFeature } from "@/framework/defineFeature";
import type { GiConfig } from "@/src/shared/policies/gi/types";

export const { definition, appendServerConfig, configReducer } = defineFeature<GiConfig>("vimo-gi");
