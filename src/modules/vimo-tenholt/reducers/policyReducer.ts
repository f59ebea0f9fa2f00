import type { Action } from "@/framework/state";
import { lineReducer } from "@/src/shared/policies/lineReducer";
import type { TenholtPolicyState } from "@/src/shared/policies/tenholt/types";
import * as actions from "../actions/policyDetailActions";
import { tenholtLine } from "../policyLine";

const initial: TenholtPolicyState = {
  policyListMap: {},
  fetchPolicyErrorMap: {},
  noPolicyFound: false,
  error: {},
  data: { tenholt: {}, detail: {} },
  selectedList: null,
  isLoading: false,
};

const listReducer = lineReducer(tenholtLine, initial);

/** The line's lists, and the details of the policy that the customer is looking at. */
export function policyReducer(before: TenholtPolicyState | undefined, action: Action): TenholtPolicyState {
  const state = listReducer(before, action);
  if (actions.fetchPolicyDetailStarted.match(action)) {
    return { ...state, data: { ...state.data, detail: {}, policy: action.payload }, isLoading: true };
  }
  if (actions.fetchPolicyDetailSuccess.match(action)) {
    return { ...state, data: { ...state.data, detail: action.payload }, isLoading: false };
  }
  if (actions.fetchPolicyDetailFailure.match(action)) return { ...state, error: action.payload, isLoading: false };
  if (actions.selectPolicies.match(action)) return { ...state, selectedList: action.payload };
  return state;
}
