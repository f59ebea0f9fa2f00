// Actions for the customer's policies. Each feature has its own list, so `featureId` says which list is meant.
import { createAction } from "@reduxjs/toolkit";
import * as types from "@/framework/actionTypes";
import type { SerializedError } from "@/net/serializeError";
import type { Policy, PolicyRecord } from "../policyTypes";

/** The list of policies that a request is for. */
export interface PolicyRequest {
  featureId: string;
  /** Some lines only list the policies for these services. */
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
/** Dispatched when a feature's policies have arrived. Each line then stores its own ones. */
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

/** Stores one line's individual health policies. They are shown in a section of their own. */
export const storeIhPolicies = createAction<{ featureId: string; filteredList: readonly Policy[]; type: IhType }>(
  type("STORE_IH_POLICIES"),
);

/** Dispatched before a service for a policy opens. Open lists show a loading view until `policyServiceOpened`. */
export const policyServiceOpening = createAction(type("POLICY_LOADING"));
export const policyServiceOpened = createAction(type("POLICY_LOADED"));
