import { defineFeature } from "@/framework/defineFeature";
import type { LoginConfig } from "@/net/auth/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<LoginConfig>(
  "vimo-login",
  { initial: { welcomeMessage: "" }, outlivesCustomer: true },
);
