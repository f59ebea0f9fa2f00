// Types of the A/B tests: their settings and state.
import type { FeatureConfig } from "@/framework/state";

export interface FirebaseABTestState {
  /** The parameters of the running tests. */
  remoteConfigs?: Readonly<Record<string, string>>;
  /** The test groups that testers have entered, separated by commas. */
  groupIdsStr?: string;
}

/** One look of a component. It's selected if the parameter has the value `remoteConfigValue`. */
interface Variant {
  remoteConfigValue?: string;
}

/** The parameter that decides how a component looks, and its value for each variant. */
export interface VariantConfig {
  remoteConfigName?: string;
  baseline?: Variant;
  variantTest1?: Variant;
  variantTest2?: Variant;
}

export interface ABTestConfig extends FeatureConfig {
  /** In seconds. Within this time, the parameters aren't loaded again. */
  remoteConfigInterval?: number;
  /** By module, then by component. */
  variants?: Readonly<Record<string, Readonly<Record<string, VariantConfig | undefined>> | undefined>>;
}

declare module "@/framework/state" {
  interface RootState {
    "firebase-ab-test"?: { config?: ABTestConfig; firebaseABTest?: FirebaseABTestState };
  }
}
