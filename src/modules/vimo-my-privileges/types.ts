// The privileges feature's part of the state.

export interface PrivilegesState {
  /** The selected tab of the list: "events", "offers" … */
  tabState?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-my-privileges"?: { privileges?: PrivilegesState };
  }
  interface NamedOperations {
    getMyPrivilegesRedDotMaxCount(state: RootState): number;
    getMyPrivilegesOverlayRedDotMaxCount(state: RootState): number;
  }
}
