import type { PolicyLine } from "@/src/modules/vimo-insurance/policies/policyLine";
import { getFilterPolicyListByRegex } from "./selectors";

export const ebLine: PolicyLine = {
  moduleName: "vimo-eb",
  name: "EB",
  idWithCertificate: true,
  getPatterns: getFilterPolicyListByRegex,
  keepsLastFailureOnly: true,
  announcesSuccess: true,
  noneFoundInData: true,
};
