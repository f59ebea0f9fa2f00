import { defineFeature } from "@/framework/defineFeature";
import type { HomeConfig } from "@/src/shared/customer/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<HomeConfig>("vimo-home-revamp");
