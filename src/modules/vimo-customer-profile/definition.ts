import { defineFeature } from "@/framework/defineFeature";
import type { CustomerProfileConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<CustomerProfileConfig>("vimo-customer-profile", { resetOnSignOut: true });
