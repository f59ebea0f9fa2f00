// The general-insurance line's settings from the server and its part of the state.
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig } from "../lineSelectors";

export interface GiConfig extends LineConfig {
  /** The address for uploads of claim documents. */
  pncUploadDocUrl?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-gi"?: { config?: GiConfig; policy?: Partial<PolicyLineState> };
  }
}
