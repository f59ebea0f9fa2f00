import { defineFeature } from "@/framework/defineFeature";
import type { JovBlogConfig } from "@/src/shared/articles/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<JovBlogConfig>("vimo-jov-blog");
