// The home feature's part of the state.
import type { ConsumerLogin } from "@/framework/system/types";
import type { ReadStateEntry } from "@/src/utils/redDots";

export interface ReadState {
  features?: readonly ReadStateEntry[];
}

export interface FeaturesState {
  readState: ReadState;
  /** The last read has ended, well or not. */
  readStateIsLoaded: boolean;
}

export interface CustomerState {
  /** Empty until the customer's record has come. */
  customer: ConsumerLogin;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-home-revamp"?: { features?: FeaturesState; customer?: CustomerState };
  }
  interface NamedOperations {
    getReadState(state: RootState): readonly ReadStateEntry[];
    /** How often a thing is new to the customer. */
    getDefaultRedDotMaxCount(state: RootState): number;
  }
}
