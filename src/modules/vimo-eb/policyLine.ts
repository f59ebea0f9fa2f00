import { getFilterPolicyListByRegex } from "@/src/shared/policies/group/selectors";
import type { PolicyLine } from "@/src/shared/policies/policyLine";

export const ebLine: PolicyLine = {
  moduleName: "vimo-eb",
  name: "EB",
  idWithCertificate: true,
  getPatterns: getFilterPolicyListByRegex,
  keepsLastFailureOnly: true,
  announcesSuccess: true,
  noneFoundInData: true,
};
