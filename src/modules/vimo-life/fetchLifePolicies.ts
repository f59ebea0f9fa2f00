import { uuid } from "@/platform/crypto/uuid";
import { directFetch } from "@/src/shared/policies/directFetch";
import { getLifeApiUrl } from "@/src/shared/policies/life/selectors";
import { lifeLine } from "./policyLine";

export const fetchPoliciesRequest = directFetch(lifeLine, "fetchLifePolicies", (state, featureId) => ({
  url: `${getLifeApiUrl(state)}${featureId ? `?featureName=${encodeURIComponent(featureId)}` : ""}`,
  options: { method: "GET", headers: { Accept: "application/json", "x-jovhk-msgid": uuid() } },
}));
