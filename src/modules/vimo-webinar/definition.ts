import { defineFeature } from "@/framework/defineFeature";
import type { WebinarConfig } from "@/src/shared/services/webinarTypes";

export const { definition, appendServerConfig, configReducer } = defineFeature<WebinarConfig>("vimo-webinar");
