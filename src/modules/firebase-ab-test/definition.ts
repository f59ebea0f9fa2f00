import { defineFeature } from "@/framework/defineFeature";
import type { ABTestConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<ABTestConfig>(
  "firebase-ab-test",
  { resetOnSignOut: true },
);
