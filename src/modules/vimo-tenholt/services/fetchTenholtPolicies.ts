import { directFetch } from "@/src/shared/policies/directFetch";
import { getApiUrl } from "@/src/shared/policies/tenholt/selectors";
import { tenholtLine } from "../policyLine";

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
