// The part of the state that belongs to the newer employee-benefit cards.
import type { PolicyListMap } from "@/src/utils/policyLists";

declare module "@/framework/state" {
  interface RootState {
    "vimo-eb-revamp"?: { policy?: { policyListMap?: PolicyListMap } };
  }
}
