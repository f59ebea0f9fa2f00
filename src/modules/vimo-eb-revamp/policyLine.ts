import { APP_START } from "@/framework/actionTypes";
import type { PolicyLine } from "@/src/modules/vimo-insurance/policies/policyLine";
import { getFilterPolicyListByRegex } from "./selectors";

export const ebRevampLine: PolicyLine = {
  moduleName: "vimo-eb-revamp",
  name: "EB",
  idWithCertificate: true,
  getPatterns: getFilterPolicyListByRegex,
  resetBy: APP_START,
};
