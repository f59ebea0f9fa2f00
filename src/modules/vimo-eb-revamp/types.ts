// The newer employee-benefit cards' settings from the server and their part of the state.
import type { PolicyLineState } from "@/src/modules/vimo-insurance/policies/lineReducer";
import type { LineConfig } from "@/src/modules/vimo-insurance/policies/lineSelectors";

declare module "@/framework/state" {
  interface RootState {
    "vimo-eb-revamp"?: { config?: LineConfig; policy?: Partial<PolicyLineState> };
  }
}
