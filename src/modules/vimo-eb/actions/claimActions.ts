// Actions for the claims that the customer is making.
import { createAction } from "@reduxjs/toolkit";
import type {
  Diagnosis,
  EBClaimForm,
  EBClaimInitForm,
  PhotoPlace,
  UnsentClaim,
} from "@/src/shared/policies/group/claimTypes";

const type = (name: string) => `app/vimo-eb/actions/claimActions/${name}`;

export interface ClaimIdPayload {
  claimId: string;
}

/** Stores a claim that the customer has begun or opened again. It replaces the last claim on the same policy. */
export const initClaimState = createAction<UnsentClaim>(type("INIT_CLAIM_STATE"));

/** Replaces the whole form. Use `changeClaim` to change some of its fields. */
export const updateEBClaimFrom = createAction<ClaimIdPayload & { form: EBClaimForm }>(type("UPDATE_EB_CLAIM_FORM"));

/**
 * Stores which claim the next photo is for, before the customer takes or chooses it. Dispatched with undefined
 * afterwards.
 */
export const setPhotoPlace = createAction<PhotoPlace | undefined>(type("EXPECT_PHOTO"));

/** Marks the claim as pending, and stores a copy of the form as it was sent. */
export const fetchEBClaimSubmitStarted = createAction<ClaimIdPayload & { messageId: string }>(
  type("FETCH_EB_CLAIM_SUBMIT_STARTED"),
);
/** The insurer has received the claim. */
export const fetchEBClaimSubmitSuccess = createAction<ClaimIdPayload>(type("FETCH_EB_CLAIM_SUBMIT_SUCCESS"));
/** The claim keeps its form, so that the customer can send it again. */
export const fetchEBClaimSubmitFailure = createAction<ClaimIdPayload>(type("FETCH_EB_CLAIM_SUBMIT_FAILURE"));
/** The customer has read whether the claim was sent or has failed. */
export const markEBClaimOutcomeRead = createAction<ClaimIdPayload>(type("READ_EB_CLAIM_OUTCOME"));
export const removeClaim = createAction<ClaimIdPayload>(type("GIVE_UP_CLAIM"));

// ---- the insurer's choices for a claim: patients, consultation types, diagnoses ----

export const fetchEBClaimInitFormStarted = createAction<ClaimIdPayload>(type("FETCH_EB_CLAIM_INIT_FORM_STARTED"));
export const fetchEBClaimInitFormSuccess = createAction<ClaimIdPayload & { result: EBClaimInitForm }>(
  type("FETCH_EB_CLAIM_INIT_FORM_SUCCESS"),
);
export const fetchEBClaimInitFormFailure = createAction<ClaimIdPayload>(type("FETCH_EB_CLAIM_INIT_FORM_FAILURE"));

export const fetchEBClaimDiagnosisListStarted = createAction<ClaimIdPayload>(type("FETCH_EB_CLAIM_DIAGNOSIS_LIST"));
export const fetchEBClaimDiagnosisListSuccess = createAction<ClaimIdPayload & { result: readonly Diagnosis[] }>(
  type("FETCH_EB_CLAIM_DIAGNOSIS_LIST_SUCCESS"),
);
export const fetchEBClaimDiagnosisListFailure = createAction<ClaimIdPayload>(
  type("FETCH_EB_CLAIM_DIAGNOSIS_LIST_FAILURE"),
);
