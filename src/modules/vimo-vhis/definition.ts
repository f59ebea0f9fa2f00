import { defineFeature } from "@/framework/defineFeature";
import type { VhisConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<VhisConfig>("vimo-vhis", {
  resetOnSignOut: true,
});
