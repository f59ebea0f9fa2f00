import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { PolicyDetail, PolicyEntry } from "@/src/shared/policies/tenholt/types";

const type = (name: string) => `app/vimo-tenholt/actions/policyActions/${name}`;

export const fetchPolicyDetailRequest = createAction<PolicyEntry>(type("FETCH_POLICY_DETAIL_REQUEST"));
export const fetchPolicyDetailStarted = createAction<PolicyEntry>(type("FETCH_POLICY_DETAIL_STARTED"));
export const fetchPolicyDetailSuccess = createAction<PolicyDetail>(type("FETCH_POLICY_DETAIL_SUCCESS"));
export const fetchPolicyDetailFailure = createAction<SerializedError>(type("FETCH_POLICY_DETAIL_FAILURE"));

export const selectPolicies = createAction<readonly PolicyEntry[]>(type("SELECT_POLICIES"));
