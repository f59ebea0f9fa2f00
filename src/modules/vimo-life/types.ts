// The life line's part of the state.
import type { PolicyListMap } from "@/src/utils/policyLists";

declare module "@/framework/state" {
  interface RootState {
    "vimo-life"?: { policy?: { policyListMap?: PolicyListMap } };
  }
}
