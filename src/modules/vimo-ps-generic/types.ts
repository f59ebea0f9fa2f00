import type { FeatureConfig } from "@/framework/state";

/** A partner service with a page of its own, drawn from its settings. */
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
    /** An empty text when the server names none. */
    getMyPrivilegesModules(state: RootState): readonly PrivilegesModule[] | "";
  }
}
