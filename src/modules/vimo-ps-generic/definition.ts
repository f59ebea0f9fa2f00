import { defineFeature } from "@/framework/defineFeature";
import type { PsGenericConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<PsGenericConfig>("vimo-ps-generic");
