// What happens to the customer's policies. A feature's id names the list that it asks for.
import { createAction } from "@reduxjs/toolkit";
import * as types from "@/framework/actionTypes";
import type { SerializedError } from "@/net/serializeError";
import type { Policy, PolicyRecord } from "../policyLists";

/** The part that every action about one list has in common. */
export interface PolicyRequest {
  featureId: string;
  /** Narrow the list within some of the lines. */
  services?: string | readonly string[];
}

interface Failed {
  error: SerializedError;
}

export const fetchPolicyRequest = createAction(
  types.FETCH_POLICY_REQUEST,
  (featureId: string, services?: PolicyRequest["services"]) => ({ payload: { featureId, services } }),
);
export const fetchPoliciesStarted = createAction<PolicyRequest>(types.FETCH_POLICIES_STARTED);
/** All lines take their share of the list. */
export const fetchPoliciesSuccess = createAction<PolicyRequest & { list: readonly PolicyRecord[] }>(
  types.FETCH_POLICIES_SUCCESS,
);
export const fetchPoliciesFailure = createAction<PolicyRequest & Failed>(types.FETCH_POLICIES_FAILURE);

const type = (name: string) => `app/vimo-insurance/actions/policyActions/${name}`;

export const clearPolicies = createAction<{ featureId: string }>(type("CLEAR_POLICIES"));
export const storeFeaturePolicies = createAction<{ featureId: string; list: readonly PolicyRecord[] }>(
  type("STORE_FEATURE_POLICIES"),
);
export const policyError = createAction<{ featureId: string } & Failed>(type("POLICY_ERROR"));

/** The lines that individual health policies come from. */
export const IH_TYPES = { LIFE: "LIFE", TENHOLT: "TENHOLT" } as const;
export type IhType = keyof typeof IH_TYPES;

/** A line hands over its individual health policies, which show under a heading of their own. */
export const storeIhPolicies = createAction<{ featureId: string; filteredList: readonly Policy[]; type: IhType }>(
  type("STORE_IH_POLICIES"),
);

/** Cover the open lists while a policy's page is on its way. */
export const policyLoading = createAction(type("POLICY_LOADING"));
export const policyLoaded = createAction(type("POLICY_LOADED"));
