// What happens to the claims that the customer is making. Each action names its claim.
import { createAction } from "@reduxjs/toolkit";
import type {
  Diagnosis,
  EBClaimForm,
  EBClaimInitForm,
  PhotoPlace,
  UnsentClaim,
} from "@/src/shared/policies/group/claimTypes";

const type = (name: string) => `app/vimo-eb/actions/claimActions/${name}`;

export interface OfClaim {
  claimId: string;
}

/** Comes in the place of its policy's last claim. */
export const initClaimState = createAction<UnsentClaim>(type("INIT_CLAIM_STATE"));

/** Replaces the whole form. `changeClaim` lays a change over what is there. */
export const updateEBClaimFrom = createAction<OfClaim & { form: EBClaimForm }>(type("UPDATE_EB_CLAIM_FORM"));

/** Comes before a photo is taken or chosen, and without a place after it. */
export const expectPhoto = createAction<PhotoPlace | undefined>(type("EXPECT_PHOTO"));

/** The claim leaves as it is now. */
export const fetchEBClaimSubmitStarted = createAction<OfClaim & { messageId: string }>(
  type("FETCH_EB_CLAIM_SUBMIT_STARTED"),
);
/** The insurer has the claim. */
export const fetchEBClaimSubmitSuccess = createAction<OfClaim>(type("FETCH_EB_CLAIM_SUBMIT_SUCCESS"));
/** It stays as it is. */
export const fetchEBClaimSubmitFailure = createAction<OfClaim>(type("FETCH_EB_CLAIM_SUBMIT_FAILURE"));
/** The customer has read which of the two it was. */
export const readEBClaimOutcome = createAction<OfClaim>(type("READ_EB_CLAIM_OUTCOME"));
/** The customer doesn't want to make it any more. */
export const giveUpClaim = createAction<OfClaim>(type("GIVE_UP_CLAIM"));

// ---- what the insurer offers for it ----

export const fetchEBClaimInitFormStarted = createAction<OfClaim>(type("FETCH_EB_CLAIM_INIT_FORM_STARTED"));
export const fetchEBClaimInitFormSuccess = createAction<OfClaim & { result: EBClaimInitForm }>(
  type("FETCH_EB_CLAIM_INIT_FORM_SUCCESS"),
);
export const fetchEBClaimInitFormFailure = createAction<OfClaim>(type("FETCH_EB_CLAIM_INIT_FORM_FAILURE"));

export const fetchEBClaimDiagnosisListStarted = createAction<OfClaim>(type("FETCH_EB_CLAIM_DIAGNOSIS_LIST"));
export const fetchEBClaimDiagnosisListSuccess = createAction<OfClaim & { result: readonly Diagnosis[] }>(
  type("FETCH_EB_CLAIM_DIAGNOSIS_LIST_SUCCESS"),
);
export const fetchEBClaimDiagnosisListFailure = createAction<OfClaim>(type("FETCH_EB_CLAIM_DIAGNOSIS_LIST_FAILURE"));
