import { defineFeature } from "@/framework/defineFeature";
import type { WebinarConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<WebinarConfig>("vimo-webinar", {
  resetOnSignOut: true,
});
