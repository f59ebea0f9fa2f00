import { defineFeature } from "@/framework/defineFeature";
import type { AppenderConfig } from "./types";

const initial: AppenderConfig = { logLevel: "INFO", logQueueSize: 180, flushLogCount: 5 };

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature(
  "main-logger-appinsight",
  { initial, outlivesCustomer: true },
);
