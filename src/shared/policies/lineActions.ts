import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { PolicyRequest } from "./actions/policyActions";
import type { Policy } from "./policyTypes";

/** Creates a line's actions. Their types contain the line's name. */
export function lineActions(moduleName: string) {
  const type = (name: string) => `app/${moduleName}/actions/policyActions/${name}`;
  return {
    initPolicyState: createAction(type("INIT_POLICY_STATE")),
    storeFilteredPolicies: createAction<PolicyRequest & { filteredList: readonly Policy[] }>(
      type("STORE_FILTERED_POLICIES"),
    ),
    filterPoliciesSuccess: createAction(type("FILTER_POLICIES_SUCCESS")),
    filterPoliciesFailure: createAction<PolicyRequest & { error: SerializedError }>(type("FILTER_POLICIES_FAILURE")),

    // For the request to the line's own service (`directFetch`). The lists in the app don't use it.
    fetchPoliciesStarted: createAction(type("FETCH_POLICIES_STARTED")),
    fetchPoliciesSuccess: createAction<{ status?: number }>(type("FETCH_POLICIES_SUCCESS")),
    fetchPoliciesFailure: createAction<SerializedError>(type("FETCH_POLICIES_FAILURE")),
  };
}
