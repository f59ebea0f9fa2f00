import { defineFeature } from "@/framework/defineFeature";
import type { CommonConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<CommonConfig>(
  "vimo-common",
  { resetOnSignOut: true },
);
