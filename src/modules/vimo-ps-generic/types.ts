import type { FeatureConfig } from "@/framework/state";

/** A partner service whose page is rendered from its settings. */
interface PrivilegesModule {
  moduleName: string;
  featureId: string;
}

export interface PsGenericConfig extends FeatureConfig {
  myPrivileges?: readonly PrivilegesModule[];
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-ps-generic"?: { config?: PsGenericConfig };
  }
  interface NamedOperations {
    /** Returns "" if the server names none. */
    getMyPrivilegesModules(state: RootState): readonly PrivilegesModule[] | "";
  }
}
