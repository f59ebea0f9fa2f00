import { defineFeature } from "@/framework/defineFeature";
import type { EHubConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<EHubConfig>("vimo-e-hub", {
  resetOnSignOut: true,
});
