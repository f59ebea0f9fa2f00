import { uuid } from "@/platform/uuid";
import { directFetch } from "@/src/modules/vimo-insurance/policies/directFetch";
import { lifeLine } from "./policyLine";
import { getLifeApiUrl } from "./selectors";

export const fetchPoliciesRequest = directFetch(lifeLine, "fetchLifePolicies", (state, featureId) => ({
  url: `${getLifeApiUrl(state)}${featureId ? `?featureName=${encodeURIComponent(featureId)}` : ""}`,
  options: { method: "GET", headers: { Accept: "application/json", "x-jovhk-msgid": uuid() } },
}));
