import { defineFeature } from "@/framework/defineFeature";
import type { MyPrivilegesConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<MyPrivilegesConfig>("vimo-my-privileges", { resetOnSignOut: true });
