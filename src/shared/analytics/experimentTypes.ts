// The A/B tests' part of the state.
import type { FeatureConfig } from "@/framework/state";

export interface FirebaseABTestState {
  /** The parameters of the running tests. */
  remoteConfigs?: Readonly<Record<string, string>>;
  /** The groups that testers put themselves into, divided by ",". */
  groupIdsStr?: string;
}

/** The parameter's value that selects a variant. */
interface Variant {
  remoteConfigValue?: string;
}

/** Which parameter decides how a component looks, and by which values. */
export interface VariantConfig {
  remoteConfigName?: string;
  baseline?: Variant;
  variantTest1?: Variant;
  variantTest2?: Variant;
}

export interface ABTestConfig extends FeatureConfig {
  /** Seconds for which the parameters aren't asked for again. */
  remoteConfigInterval?: number;
  /** By module, then by component. */
  variants?: Readonly<Record<string, Readonly<Record<string, VariantConfig | undefined>> | undefined>>;
}

declare module "@/framework/state" {
  interface RootState {
    "firebase-ab-test"?: { config?: ABTestConfig; firebaseABTest?: FirebaseABTestState };
  }
}
