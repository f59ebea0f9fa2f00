import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { PolicyListMap } from "@/src/utils/policyLists";

export const getPolicyListMap = (state: RootState): PolicyListMap =>
  state["vimo-eb-revamp"]?.policy?.policyListMap ?? emptyRecord;
