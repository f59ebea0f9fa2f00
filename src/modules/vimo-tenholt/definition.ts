import { defineFeature } from "@/framework/defineFeature";
import type { TenholtConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<TenholtConfig>("vimo-tenholt", {
  resetOnSignOut: true,
});
