import { SIGN_OUT } from "@/framework/actionTypes";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { Action } from "@/framework/state";
import * as actions from "../actions/claimActions";
import { noClaim } from "../claim/noClaim";
import type { ClaimState } from "../claim/types";

function changes(action: Action): Partial<ClaimState> | undefined {
  if (actions.updateEBClaimFrom.match(action)) return { form: action.payload };

  if (actions.fetchEBClaimInitFormStarted.match(action)) return { initForm: emptyRecord, isLoading: true };
  if (actions.fetchEBClaimInitFormSuccess.match(action)) return { initForm: action.payload, isLoading: false };
  if (actions.fetchEBClaimInitFormFailure.match(action)) return { error: action.payload, isLoading: false };

  // The diagnoses of one consultation type mustn't be offered for the next.
  if (actions.fetchEBClaimDiagnosisListStarted.match(action)) {
    return { diagnosisList: emptyList, isDiagnosisLoading: true };
  }
  if (actions.fetchEBClaimDiagnosisListSuccess.match(action)) {
    return { diagnosisList: action.payload, isDiagnosisLoading: false };
  }
  if (actions.fetchEBClaimDiagnosisListFailure.match(action)) {
    return { error: action.payload, isDiagnosisLoading: false };
  }

  if (actions.fetchEBClaimSubmitStarted.match(action)) return { isLoading: true };
  if (actions.fetchEBClaimSubmitSuccess.match(action)) return { claimSubmitStatus: action.payload, isLoading: false };
  if (actions.fetchEBClaimSubmitFailure.match(action)) return { error: action.payload, isLoading: false };
  return undefined;
}

/** The claim lives in memory alone, and ends with the customer's session. */
export function claimReducer(state: ClaimState = noClaim, action: Action): ClaimState {
  if (action.type === SIGN_OUT) return noClaim;
  if (actions.initClaimState.match(action)) return { ...noClaim, ...action.payload };
  const changed = changes(action);
  return changed ? { ...state, ...changed } : state;
}
