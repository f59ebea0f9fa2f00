import { defineFeature } from "@/framework/defineFeature";
import type { DeepLinkMappingTable } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<DeepLinkMappingTable>("vimo-deeplink-mapping", { outlivesCustomer: true });
