// The life line's settings from the server and its part of the state.
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig } from "../lineSelectors";
import type { RiderDetails } from "../types";

export interface LifeConfig extends LineConfig {
  rider?: RiderDetails;
  /** The plan codes of riders that customers don't see. */
  hiddenRiders?: readonly string[];
  /** The address of the line's own list of policies. */
  lifeApiUrl?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-life"?: { config?: LifeConfig; policy?: Partial<PolicyLineState> };
  }
}
