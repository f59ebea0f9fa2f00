/*
 * Tracks whether a lead form is being submitted and how the last attempt ended. A start sets
 * `isSubmitting` and clears the old error, and success or failure resets the flag.
 */
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { emptyRecord } from "@/framework/empty";
import type { Action } from "@/framework/state";
import type { MeetOurConsultantState } from "@/src/shared/offers/types";
import * as types from "../actions/meetOurConsultantActions";

/** Both lead forms share this state. */
export function meetOurConsultantReducer(
  state: MeetOurConsultantState = emptyRecord,
  action: Action,
): MeetOurConsultantState {
  switch (action.type) {
    // Without this case, a form whose request ended with the lock would keep `isSubmitting`. The
    // error isn't touched.
    case PASSCODE_NOT_PASS:
      return { ...state, isSubmitting: false };
    case types.SUBMIT_MEET_OUR_CONSULTANT_FORM_STARTED:
    case types.SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_STARTED:
      return { ...state, isSubmitting: true, error: emptyRecord };
    case types.SUBMIT_MEET_OUR_CONSULTANT_FORM_SUCCESS:
    case types.SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_SUCCESS:
      return { ...state, isSubmitting: false, error: emptyRecord };
    case types.SUBMIT_MEET_OUR_CONSULTANT_FORM_FAILURE:
    case types.SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_FAILURE:
      // The payload becomes the error without a check; the cast only satisfies the type.
      return { ...state, isSubmitting: false, error: action.payload as object };
    default:
      return state;
  }
}
