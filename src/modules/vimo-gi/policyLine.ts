import { type PolicyLine, zestraPatterns } from "@/src/modules/vimo-insurance/policies/policyLine";
import { getFilterPolicyListByRegex } from "./selectors";

export const giLine: PolicyLine = {
  moduleName: "vimo-gi",
  name: "GI",
  listsByServices: true,
  getPatterns: getFilterPolicyListByRegex,
  requestedPatterns: zestraPatterns,
};
