// The general-insurance line's settings from the server and its part of the state.
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig } from "../lineSelectors";

export interface GiConfig extends LineConfig {
  /** Takes the documents of claims. */
  pncUploadDocUrl?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-gi"?: { config?: GiConfig; policy?: Partial<PolicyLineState> };
  }
}
