// The home feature's part of the state.
import type { ReadStateEntry } from "@/src/utils/redDots";

export interface ReadState {
  features?: readonly ReadStateEntry[];
}

export interface FeaturesState {
  readState: ReadState;
  /** The last read has ended, well or not. */
  readStateIsLoaded: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-home-revamp"?: { features?: FeaturesState };
  }
  interface NamedOperations {
    getReadState(state: RootState): readonly ReadStateEntry[];
    /** How often a thing is new to the customer. */
    getDefaultRedDotMaxCount(state: RootState): number;
  }
}
