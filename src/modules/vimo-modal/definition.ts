import { defineFeature } from "@/framework/defineFeature";
import type { ModalConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<ModalConfig>("vimo-modal");
