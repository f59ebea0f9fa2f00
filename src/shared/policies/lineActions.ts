import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { PolicyRequest } from "./actions/policyActions";
import type { Policy } from "./policyLists";

/** The actions of a line, under its own name. */
export function lineActions(moduleName: string) {
  const type = (name: string) => `app/${moduleName}/actions/policyActions/${name}`;
  return {
    initPolicyState: createAction(type("INIT_POLICY_STATE")),
    storeFilteredPolicies: createAction<PolicyRequest & { filteredList: readonly Policy[] }>(
      type("STORE_FILTERED_POLICIES"),
    ),
    filterPoliciesSuccess: createAction(type("FILTER_POLICIES_SUCCESS")),
    filterPoliciesFailure: createAction<PolicyRequest & { error: SerializedError }>(type("FILTER_POLICIES_FAILURE")),

    // Around the line's own request. The app's lists know nothing of it.
    fetchPoliciesStarted: createAction(type("FETCH_POLICIES_STARTED")),
    fetchPoliciesSuccess: createAction<{ status?: number }>(type("FETCH_POLICIES_SUCCESS")),
    fetchPoliciesFailure: createAction<SerializedError>(type("FETCH_POLICIES_FAILURE")),
  };
}
