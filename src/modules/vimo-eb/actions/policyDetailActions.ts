// Actions for employee-benefit policies. Those for the lists of policies come from `lineActions`.
import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { PolicyDetail, PolicyDetailRequest } from "@/src/shared/policies/group/types";
import type { Policy } from "@/src/shared/policies/policyTypes";

const type = (name: string) => `app/vimo-eb/actions/policyActions/${name}`;

export const fetchPolicyDetailRequest = createAction(
  type("FETCH_POLICY_DETAIL_REQUEST"),
  ({ policyNumber, certificateNumber, dependentNumber, entityCode }: PolicyDetailRequest) => ({
    payload: { policyNumber, certificateNumber, dependentNumber, entityCode },
  }),
);
export const fetchPolicyDetailStarted = createAction<PolicyDetailRequest>(type("FETCH_POLICY_DETAIL_STARTED"));
export const fetchPolicyDetailSuccess = createAction<PolicyDetail>(type("FETCH_POLICY_DETAIL_SUCCESS"));
export const fetchPolicyDetailFailure = createAction<{ error: SerializedError }>(type("FETCH_POLICY_DETAIL_FAILURE"));

/**
 * Stores the policies that a link has opened. Only dispatched for links that name no policy, which open all policies
 * on the feature's list.
 */
export const selectPolicies = createAction<readonly Policy[]>(type("SELECT_POLICIES"));
