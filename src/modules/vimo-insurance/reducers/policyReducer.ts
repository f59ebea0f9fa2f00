// The customer's policies, by the feature that requested them.
import type { Action } from "@/framework/state";
import * as actions from "@/src/shared/policies/actions/policyActions";
import { getFeaturePolicies } from "@/src/shared/policies/selectors";
import type { FeaturePolicies, PolicyState } from "@/src/shared/policies/types";

const initial: PolicyState = { policyMapping: {}, isLoading: false };

function withEntry(state: PolicyState, featureId: string, change: Partial<FeaturePolicies>): PolicyState {
  const entry = { ...getFeaturePolicies(state.policyMapping, featureId), ...change };
  return { ...state, policyMapping: { ...state.policyMapping, [featureId]: entry } };
}

export function policyReducer(state = initial, action: Action): PolicyState {
  if (actions.policyServiceOpening.match(action)) return { ...state, isLoading: true };
  if (actions.policyServiceOpened.match(action)) return { ...state, isLoading: false };
  if (actions.clearPolicies.match(action)) {
    return withEntry(state, action.payload.featureId, { policies: [], ihPolicies: {}, isError: false });
  }
  if (actions.storeFeaturePolicies.match(action)) {
    const { featureId, list } = action.payload;
    return withEntry(state, featureId, { policies: list, isError: false });
  }
  if (actions.storeIhPolicies.match(action)) {
    const { featureId, filteredList, type } = action.payload;
    const { ihPolicies } = getFeaturePolicies(state.policyMapping, featureId);
    return withEntry(state, featureId, { ihPolicies: { ...ihPolicies, [type]: filteredList }, isError: false });
  }
  if (actions.policyError.match(action)) return withEntry(state, action.payload.featureId, { isError: true });
  return state;
}
