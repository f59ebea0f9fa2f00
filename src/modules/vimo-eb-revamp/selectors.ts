import { lineSelectors } from "@/src/modules/vimo-insurance/policies/lineSelectors";

export const { getPolicyListMap, getFilterPolicyListByRegex } = lineSelectors((state) => state["vimo-eb-revamp"]);
