import { emptyRecord } from "@/framework/empty";
import type { Action } from "@/framework/state";
import type { EbPolicyState } from "@/src/shared/policies/group/types";
import { lineReducer } from "@/src/shared/policies/lineReducer";
import * as actions from "../actions/policyDetailActions";
import { ebLine } from "../policyLine";

const initial: EbPolicyState = {
  error: emptyRecord,
  noPolicyFound: false,
  data: { detail: emptyRecord, isNoPolicyFound: false },
  selectedList: null,
  isLoading: false,
  policyListMap: emptyRecord,
};

const keepLists = lineReducer(ebLine, initial);

export function policyReducer(state: EbPolicyState = initial, action: Action): EbPolicyState {
  if (actions.fetchPolicyDetailStarted.match(action)) {
    return { ...state, data: { ...state.data, detail: emptyRecord, policy: action.payload }, isLoading: true };
  }
  if (actions.fetchPolicyDetailSuccess.match(action)) {
    return { ...state, data: { ...state.data, detail: action.payload }, isLoading: false };
  }
  if (actions.fetchPolicyDetailFailure.match(action)) return { ...state, error: action.payload, isLoading: false };
  if (actions.selectPolicies.match(action)) {
    return action.payload.length > 0 ? { ...state, selectedList: action.payload } : state;
  }
  return keepLists(state, action);
}
