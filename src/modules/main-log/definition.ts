import { defineFeature } from "@/framework/defineFeature";
import type { LogConfig } from "@/framework/log/types";

const DefaultInitialState = { logLevel: "INFO", logQueueSize: 180, flushLogInterval: 5000, flushLogCount: 5 };

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<LogConfig>(
  "main-log",
  { initial: DefaultInitialState, outlivesCustomer: true },
);
