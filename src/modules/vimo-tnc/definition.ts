import { defineFeature } from "@/framework/defineFeature";
import type { TncConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<TncConfig>("vimo-tnc");
