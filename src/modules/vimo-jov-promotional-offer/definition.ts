import { defineFeature } from "@/framework/defineFeature";
import type { PromoConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<PromoConfig>(
  "vimo-jov-promotional-offer",
  { initial: { welcomeMessage: "" } },
);
