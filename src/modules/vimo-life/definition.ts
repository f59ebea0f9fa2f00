import { defineFeature } from "@/framework/defineFeature";
import type { LifeConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<LifeConfig>("vimo-life", {
  resetOnSignOut: true,
});
