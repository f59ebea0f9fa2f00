import { defineFeature } from "@/framework/defineFeature";
import type { SfmcConfig } from "@/src/shared/notifications/types";

const DefaultInitialState: SfmcConfig = { deviceId: "" };

export const {
  definition,
  APPEND_SERVER_CONFIG,
  appendServerConfig,
  configReducer: settingsReducer,
} = defineFeature<SfmcConfig>("sfmc-push", { initial: DefaultInitialState, outlivesCustomer: true });
