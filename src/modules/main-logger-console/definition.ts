/*
 * Creates the console log feature's definition, config action and reducer from one name.
 */
import { defineFeature } from "@/framework/defineFeature";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature(
  "main-logger-console",
  { outlivesCustomer: true },
);
