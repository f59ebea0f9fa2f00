import { omit } from "es-toolkit/object/omit";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { emptyRecord } from "@/framework/empty";
import type { Action } from "@/framework/state";
import type { SerializedError } from "@/net/serializeError";
import { fetchPoliciesFailure, fetchPoliciesStarted, type PolicyRequest } from "./actions/policyActions";
import { lineActions } from "./lineActions";
import { listKey, type PolicyLine } from "./policyLine";
import type { PolicyListMap } from "./policyTypes";

/** The state that all lines have. A list and its error have the same key. */
export interface PolicyLineState {
  policyListMap: PolicyListMap;
  fetchPolicyErrorMap?: Readonly<Record<string, SerializedError>>;
  noPolicyFound: boolean;
  error: object;
  data?: { isNoPolicyFound?: boolean; life?: object };
}

/** Creates the reducer for a line's lists. A line with more state calls it from its own reducer. */
export function lineReducer<State extends PolicyLineState>(line: PolicyLine, initial: State) {
  const actions = lineActions(line.moduleName);
  const resets = [USER_CHANGE_LOCALE, line.resetBy ?? actions.initPolicyState.type];

  const withNoneFound = (state: State, noPolicyFound: boolean): State =>
    line.noneFoundInData
      ? { ...state, data: { ...state.data, isNoPolicyFound: noPolicyFound } }
      : { ...state, noPolicyFound };

  function withoutList(state: State, request: PolicyRequest): State {
    const key = listKey(line, request);
    const policyListMap = omit(state.policyListMap, [key]);
    if (line.keepsLastFailureOnly) return { ...state, policyListMap, error: emptyRecord };
    const fetchPolicyErrorMap = omit(state.fetchPolicyErrorMap ?? emptyRecord, [key]);
    return { ...state, policyListMap, fetchPolicyErrorMap, error: emptyRecord };
  }

  function withFailure(state: State, failure: PolicyRequest & { error: SerializedError }): State {
    const { error } = failure;
    const fetchPolicyErrorMap = { ...state.fetchPolicyErrorMap, [listKey(line, failure)]: error };
    return { ...state, error, fetchPolicyErrorMap };
  }

  return function policyReducer(state: State = initial, action: Action): State {
    if (resets.includes(action.type)) return initial;
    if (fetchPoliciesStarted.match(action)) return withNoneFound(withoutList(state, action.payload), false);
    if (actions.storeFilteredPolicies.match(action)) {
      const { filteredList, ...request } = action.payload;
      const policyListMap = { ...state.policyListMap, [listKey(line, request)]: filteredList };
      const next = { ...state, policyListMap };
      return filteredList.length > 0 ? next : withNoneFound(next, true);
    }
    if (line.keepsLastFailureOnly) {
      return actions.filterPoliciesFailure.match(action) ? { ...state, error: action.payload } : state;
    }
    const hasFailed = fetchPoliciesFailure.match(action) || actions.filterPoliciesFailure.match(action);
    return hasFailed ? withFailure(state, action.payload) : state;
  };
}
