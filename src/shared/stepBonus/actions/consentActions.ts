// The customer's consents to the step-bonus programme, and its policies.
import { createAction } from "@reduxjs/toolkit";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import type { VhisDisclaimerState } from "../types";

const type = (name: string) => `app/vimo-vhis/actions/policyActions/${name}`;

/** Reads the consents and the policies again, and then sets the tracker up. */
export const vhisDisclaimerFetchRequest = createAction(type("VHIS_DISCLAIMER_FETCH_REQUEST"));
export const fetchVhisDisclaimStateSuccess = createAction<ConsentDocument>(type("FETCH_VHIS_DISCLAIM_STATE_SUCCESS"));
export const fetchVhisDisclaimStateFailure = createAction<ConsentDocument["error"]>(
  type("FETCH_VHIS_DISCLAIM_STATE_FAILURE"),
);
export const fetchJovGoalPoliciesSuccess = createAction<Partial<VhisDisclaimerState>>(
  type("FETCH_JOV_GOAL_POLICIES_SUCCESS"),
);
export const fetchJovGoalPoliciesFailure = createAction<unknown>(type("FETCH_JOV_GOAL_POLICIES_FAILURE"));

export const putVhisDisclaimStateSuccess = createAction<ConsentDocument>(type("PUT_VHIS_DISCLAIM_STATE_SUCCESS"));
export const putVhisDisclaimStateFailure = createAction<{ errorCode?: string }>(
  type("PUT_VHIS_DISCLAIM_STATE_FAILURE"),
);

/** The payload is true when the app begins to store a consent, and false when that has ended. */
export const setIsStoringConsent = createAction<boolean>(type("SET_CONSENT_ON_ITS_WAY"));

/** For testers: deletes all of the customer's consents. */
export const resetVhisDisclaimStateRequest = createAction<unknown>(type("RESET_VHIS_DISCLAIM_STATE_REQUEST"));
export const resetVhisDisclaimStateSuccess = createAction<ConsentDocument>(type("RESET_VHIS_DISCLAIM_STATE_SUCCESS"));
export const resetVhisDisclaimStateFailure = createAction<{ errorCode: unknown }>(
  type("RESET_VHIS_DISCLAIM_STATE_FAILURE"),
);

/** Dispatched when the customer has closed an introduction. */
export const onCloseDisclaimer = createAction(type("CLOSED_JOV_GOAL_DISCLAIMER"));
