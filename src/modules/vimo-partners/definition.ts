import { defineFeature } from "@/framework/defineFeature";
import type { PartnersConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<PartnersConfig>("vimo-partners");
