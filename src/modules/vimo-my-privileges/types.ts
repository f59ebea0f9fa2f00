// The privileges feature's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";

export const TAB_STATE_EVENTS = "events";
export const TAB_STATE_OFFERS = "offers";
export type TabState = typeof TAB_STATE_EVENTS | typeof TAB_STATE_OFFERS;

export interface MyPrivilegesConfig extends FeatureConfig {
  ui?: FeatureConfig["ui"] & {
    /** How often the customer opens the tab before its red dot goes. */
    bottomTab?: { redDotMaxCount?: number };
  };
  /** The offer that comes up over the home screen. */
  overlay?: { redDotMaxCount?: number };
}

export interface PrivilegesState {
  /** The list that shows. */
  tabState: TabState;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-my-privileges"?: { config?: MyPrivilegesConfig; privileges?: PrivilegesState };
  }
  interface NamedOperations {
    getMyPrivilegesRedDotMaxCount(state: RootState): number;
    getMyPrivilegesOverlayRedDotMaxCount(state: RootState): number;
  }
}
