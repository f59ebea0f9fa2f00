import { defineFeature } from "@/framework/defineFeature";
import type { FeatureConfig } from "@/framework/state";

interface MockDateConfig extends FeatureConfig {
  mockDateApiUrl?: string;
}

export interface MockEntry {
  key: string;
  value?: string;
}

export interface MockDateState {
  mockDate: readonly MockEntry[] | null;
  error?: object;
  isLoading: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-mock-date"?: { config?: MockDateConfig; mockDate?: MockDateState };
  }
}

export const { definition, appendServerConfig, configReducer } = defineFeature<MockDateConfig>("vimo-mock-date");
