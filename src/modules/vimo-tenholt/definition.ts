import { defineFeature } from "@/framework/defineFeature";
import type { TenholtConfig } from "@/src/shared/policies/tenholt/types";

export const { definition, appendServerConfig, configReducer } = defineFeature<TenholtConfig>("vimo-tenholt");
