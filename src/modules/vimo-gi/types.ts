// The general-insurance line's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { PolicyListMap } from "@/src/utils/policyLists";

export interface GiConfig extends FeatureConfig {
  /** Parts of addresses that lead to documents. */
  documentAPI?: readonly string[];
  /** Takes the documents of claims. */
  pncUploadDocUrl?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-gi"?: { config?: GiConfig; policy?: { policyListMap?: PolicyListMap } };
  }
}
