import { defineFeature } from "@/framework/defineFeature";
import type { FindMyPolicyConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<FindMyPolicyConfig>("find-my-policy");
