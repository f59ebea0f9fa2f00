import type { PolicyLine } from "@/src/shared/policies/policyLine";
import { getEligibleDependentNumbers, getFilterPolicyListByRegex } from "@/src/shared/policies/tenholt/selectors";

export const tenholtLine: PolicyLine = {
  moduleName: "vimo-tenholt",
  name: "TENHOLT",
  getPatterns: getFilterPolicyListByRegex,
  refine(policies, state) {
    const eligible = getEligibleDependentNumbers(state);
    return policies.filter(({ dependentNumber = "" }) => eligible.includes(dependentNumber));
  },
  individualHealth: { type: "TENHOLT" },
};
