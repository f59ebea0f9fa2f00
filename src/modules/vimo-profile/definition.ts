import { defineFeature } from "@/framework/defineFeature";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { ProfileConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<ProfileConfig>(
  "vimo-profile",
  { initial: { supportDeepLink: `${globalAppConfigs().urlScheme}://contactjov` } },
);
