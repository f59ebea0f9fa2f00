import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { lineSelectors } from "@/src/modules/vimo-insurance/policies/lineSelectors";

export const { getPolicyListMap, getFilterPolicyListByRegex } = lineSelectors((state) => state["vimo-tenholt"]);

export const getEligibleDependentNumbers = (state: RootState): readonly string[] =>
  state["vimo-tenholt"]?.config?.eligibleDependentNumbers ?? emptyList;
