// Loads a line's policies for code that needs them at once, such as link handlers.
import { put, select, take } from "typed-redux-saga";
import type { Action, RootState } from "@/framework/state";
import { fetchPoliciesFailure, fetchPolicyRequest } from "./actions/policyActions";
import { lineActions } from "./lineActions";
import { findList } from "./lineSelectors";
import type { PolicyLine } from "./policyLine";
import type { PolicyListMap } from "./policyTypes";

const isEndOfFetch = ({ moduleName }: PolicyLine, featureId: string) => {
  const { storeFilteredPolicies, filterPoliciesFailure } = lineActions(moduleName);
  const ends = [storeFilteredPolicies, filterPoliciesFailure, fetchPoliciesFailure];
  return (action: Action): boolean => ends.some((end) => end.match(action) && action.payload.featureId === featureId);
};

/**
 * Returns a feature's list. Requests it first if it hasn't loaded yet, or doesn't contain the policy with `id`. Returns
 * an empty list if there are no policies, or if they can't be loaded.
 */
export function* loadLineList(
  line: PolicyLine,
  getPolicyListMap: (state: RootState) => PolicyListMap,
  featureId: string,
  id?: string,
) {
  const known = findList(yield* select(getPolicyListMap), featureId);
  if (known?.some((policy) => !id || policy.id === id)) return known;
  yield* put(fetchPolicyRequest(featureId));
  yield* take(isEndOfFetch(line, featureId));
  return findList(yield* select(getPolicyListMap), featureId) ?? [];
}
