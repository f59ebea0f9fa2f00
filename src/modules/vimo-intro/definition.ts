import { defineFeature } from "@/framework/defineFeature";
import type { IntroConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<IntroConfig>("vimo-intro");
