// The life line's settings from the server and its part of the state.
import type { PolicyLineState } from "@/src/modules/vimo-insurance/policies/lineReducer";
import type { LineConfig } from "@/src/modules/vimo-insurance/policies/lineSelectors";
import type { RiderDetails } from "@/src/modules/vimo-insurance/types";

export interface LifeConfig extends LineConfig {
  rider?: RiderDetails;
  /** The plan codes of riders that customers don't see. */
  hiddenRiders?: readonly string[];
  /** The line's own list of policies. */
  lifeApiUrl?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-life"?: { config?: LifeConfig; policy?: Partial<PolicyLineState> };
  }
}
