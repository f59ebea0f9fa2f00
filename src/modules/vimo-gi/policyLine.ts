import { getFilterPolicyListByRegex, getPolicyCategory } from "@/src/shared/policies/gi/selectors";
import { type PolicyLine, zestraPatterns } from "@/src/shared/policies/policyLine";

export const giLine: PolicyLine = {
  moduleName: "vimo-gi",
  name: "GI",
  listsByServices: true,
  getPatterns: getFilterPolicyListByRegex,
  getCategories: getPolicyCategory,
  requestedPatterns: zestraPatterns,
};
