// Operations that the system offers to other features by name.
import type { Dispatch } from "@/framework/state";
import type { Wrapper } from "@/framework/wrappers/wrapper";

export interface AppUpdateOptions {
  /** True if `withSystemConfig` wraps the screen, too: it already fetches the system status. */
  isWrappedBySystemConfigHOC?: boolean;
}

declare module "@/framework/state" {
  interface NamedOperations {
    /**
     * Returns a wrapper that shows a page in place of the screen during maintenance, or if the app needs an upgrade.
     */
    wrapAppUpdateHOC(options?: AppUpdateOptions): Wrapper;
    wrapSystemConfigHOC(): Wrapper;
    /** Reads the network's state and stores it. */
    onUpdateSystemIsConnected(dispatch: Dispatch): void;
  }
}
