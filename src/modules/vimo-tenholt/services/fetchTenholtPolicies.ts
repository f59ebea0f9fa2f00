import { directFetch } from "@/src/modules/vimo-insurance/policies/directFetch";
import { tenholtLine } from "../policyLine";
import { getApiUrl } from "../selectors";

const query = `{
  policies(lob: "HEALTH", sourceSystem: "G400", partyRoleCode: "INS", dependentNumber: "00") {
    policyName { en zh }
    policyNumber policyType policyEffectiveDate policyExpirationDate hotlineNumber memberNumber
  }
}`;

export const fetchPoliciesRequest = directFetch(tenholtLine, "fetchTenholtPolicies", (state) => ({
  url: getApiUrl(state) ?? "",
  options: { method: "POST", body: { query, variables: {} } },
}));
