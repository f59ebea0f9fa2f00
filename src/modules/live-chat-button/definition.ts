import { defineFeature } from "@/framework/defineFeature";
import type { ChatConfig } from "./types";

export const {
  definition,
  APPEND_SERVER_CONFIG,
  appendServerConfig,
  configReducer: settingsReducer,
} = defineFeature<ChatConfig>("live-chat-button");
