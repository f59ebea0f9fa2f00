import { defineFeature } from "@/framework/defineFeature";
import type { CmsConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<CmsConfig>("vimo-cms", {
  outlivesCustomer: true,
});
