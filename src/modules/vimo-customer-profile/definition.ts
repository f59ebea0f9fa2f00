import { defineFeature } from "@/framework/defineFeature";
import type { CustomerProfileConfig } from "@/src/shared/customer/profileTypes";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<CustomerProfileConfig>("vimo-customer-profile");
