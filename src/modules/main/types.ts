// What the system module publishes by name for other features.
import type { Dispatch } from "@/framework/state";
import type { Wrapper } from "@/framework/wrappers/wrapper";

export interface AppUpdateOptions {
  /** The screen has the system-configuration gate around it, which looks after the system status. */
  isWrappedBySystemConfigHOC?: boolean;
}

declare module "@/framework/state" {
  interface NamedOperations {
    /** Makes the gate that holds a screen back during maintenance or for an upgrade of the app. */
    wrapAppUpdateHOC(options?: AppUpdateOptions): Wrapper;
    wrapSystemConfigHOC(): Wrapper;
    /** Reads the network's state anew. */
    onUpdateSystemIsConnected(dispatch: Dispatch): void;
  }
}
