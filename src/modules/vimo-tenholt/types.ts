// The individual-health line's settings from the server and its part of the state.
import type { PolicyLineState } from "@/src/modules/vimo-insurance/policies/lineReducer";
import type { LineConfig } from "@/src/modules/vimo-insurance/policies/lineSelectors";

export interface TenholtConfig extends LineConfig {
  /** Members of a policy whom the app serves. Without them, it serves nobody. */
  eligibleDependentNumbers?: readonly string[];
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-tenholt"?: { config?: TenholtConfig; policy?: Partial<PolicyLineState> };
  }
}
