import { APP_START } from "@/framework/actionTypes";
import { getFilterPolicyListByRegex } from "@/src/shared/policies/groupCards/selectors";
import type { PolicyLine } from "@/src/shared/policies/policyLine";

export const ebRevampLine: PolicyLine = {
  moduleName: "vimo-eb-revamp",
  name: "EB",
  idWithCertificate: true,
  getPatterns: getFilterPolicyListByRegex,
  resetBy: APP_START,
};
