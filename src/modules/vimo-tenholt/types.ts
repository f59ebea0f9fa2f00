// The individual-health line's part of the state.
import type { PolicyListMap } from "@/src/utils/policyLists";

declare module "@/framework/state" {
  interface RootState {
    "vimo-tenholt"?: { policy?: { policyListMap?: PolicyListMap } };
  }
}
