import { emptyList, emptyRecord } from "@/framework/empty";
import type { Action } from "@/framework/state";
import type { ClaimChoices } from "@/src/shared/policies/group/claimTypes";
import { initialClaimChoices } from "@/src/shared/policies/group/initialClaimChoices";
import * as actions from "../actions/claimActions";

function changes(action: Action): Partial<ClaimChoices> | undefined {
  if (actions.fetchEBClaimInitFormStarted.match(action)) return { initForm: emptyRecord, isLoading: true };
  if (actions.fetchEBClaimInitFormSuccess.match(action)) return { initForm: action.payload.result, isLoading: false };
  if (actions.fetchEBClaimInitFormFailure.match(action)) return { isLoading: false };

  // Clears the list, so that the diagnoses of one consultation type are never offered for another.
  if (actions.fetchEBClaimDiagnosisListStarted.match(action)) {
    return { diagnosisList: emptyList, isDiagnosisLoading: true };
  }
  if (actions.fetchEBClaimDiagnosisListSuccess.match(action)) {
    return { diagnosisList: action.payload.result, isDiagnosisLoading: false };
  }
  if (actions.fetchEBClaimDiagnosisListFailure.match(action)) return { isDiagnosisLoading: false };
  return undefined;
}

/** Stores what the insurer offers for each claim, by the claim's id. */
export function claimReducer(
  state: Readonly<Record<string, ClaimChoices>> = emptyRecord,
  action: Action,
): Readonly<Record<string, ClaimChoices>> {
  const changed = changes(action);
  if (!changed) return state;
  const { claimId } = action.payload as actions.ClaimIdPayload;
  return { ...state, [claimId]: { ...(state[claimId] ?? initialClaimChoices), ...changed } };
}
