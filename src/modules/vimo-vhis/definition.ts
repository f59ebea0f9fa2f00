import { defineFeature } from "@/framework/defineFeature";
import type { VhisConfig } from "@/src/shared/stepBonus/types";

export const { definition, appendServerConfig, configReducer } = defineFeature<VhisConfig>("vimo-vhis");
