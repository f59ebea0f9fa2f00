// A line's policies for somebody who needs them at once, such as a link.
import { put, select, take } from "typed-redux-saga";
import type { Action, RootState } from "@/framework/state";
import { fetchPoliciesFailure, fetchPolicyRequest } from "./actions/policyActions";
import { lineActions } from "./lineActions";
import { findList } from "./lineSelectors";
import type { PolicyLine } from "./policyLine";
import type { PolicyListMap } from "./policyLists";

const isEndOfFetch = ({ moduleName }: PolicyLine, featureId: string) => {
  const { storeFilteredPolicies, filterPoliciesFailure } = lineActions(moduleName);
  const ends = [storeFilteredPolicies, filterPoliciesFailure, fetchPoliciesFailure];
  return (action: Action): boolean => ends.some((end) => end.match(action) && action.payload.featureId === featureId);
};

/**
 * The list of a feature. When it isn't there yet, or is older than the policy with that id, it's fetched. It is
 * empty when there are no policies, and when they can't be had.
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
