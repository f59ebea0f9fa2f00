// What happens to the claim that the customer is making.
import { createAction } from "@reduxjs/toolkit";
import type { PlainFailure } from "@/net/plainFailure";
import type { ClaimState, Diagnosis, EBClaimForm, EBClaimInitForm } from "../claim/types";

const type = (name: string) => `app/vimo-eb/actions/claimActions/${name}`;

/** Forgets the claim. `beginClaim` puts a new one in its place. */
export const initClaimState = createAction(
  type("INIT_CLAIM_STATE"),
  (next?: Pick<ClaimState, "id" | "policy" | "form">) => ({ payload: next }),
);

export const fetchEBClaimInitFormStarted = createAction(type("FETCH_EB_CLAIM_INIT_FORM_STARTED"));
export const fetchEBClaimInitFormSuccess = createAction<EBClaimInitForm>(type("FETCH_EB_CLAIM_INIT_FORM_SUCCESS"));
export const fetchEBClaimInitFormFailure = createAction<PlainFailure>(type("FETCH_EB_CLAIM_INIT_FORM_FAILURE"));

export const fetchEBClaimSubmitStarted = createAction(type("FETCH_EB_CLAIM_SUBMIT_STARTED"));
export const fetchEBClaimSubmitSuccess = createAction<"ok">(type("FETCH_EB_CLAIM_SUBMIT_SUCCESS"));
export const fetchEBClaimSubmitFailure = createAction<PlainFailure>(type("FETCH_EB_CLAIM_SUBMIT_FAILURE"));

/** Replaces the whole form. `changeClaim` lays a change over what is there. */
export const updateEBClaimFrom = createAction<EBClaimForm>(type("UPDATE_EB_CLAIM_FORM"));

export const fetchEBClaimDiagnosisListStarted = createAction(type("FETCH_EB_CLAIM_DIAGNOSIS_LIST"));
export const fetchEBClaimDiagnosisListSuccess = createAction<readonly Diagnosis[]>(
  type("FETCH_EB_CLAIM_DIAGNOSIS_LIST_SUCCESS"),
);
export const fetchEBClaimDiagnosisListFailure = createAction<PlainFailure>(
  type("FETCH_EB_CLAIM_DIAGNOSIS_LIST_FAILURE"),
);
