// When a claim is complete.
import type { ClaimState, ConsultationType, DocumentCategory, EBClaimForm } from "./types";

export const HERBALIST = "H";
export const PHARMACY = "Pharmacy";
/** The diagnosis that the customer puts in words of his own. */
export const OTHERS = "OTHERS";
/** In one category. */
export const MOST_DOCUMENTS = 5;

/** A text as the amount fields let it through. Nothing entered counts as 0. */
export const amountOf = (text: string | undefined): number => Number(text || 0);

export const documentsOf = ({ files }: EBClaimForm, category: DocumentCategory) => files?.[category] ?? [];

export const findConsultationType = ({ initForm, form }: ClaimState): ConsultationType | undefined =>
  initForm.consultationType?.find(({ id }) => id === form.consultationType);

/** Without any of these, no claim can be made. */
export function canFillIn({ initForm }: ClaimState): boolean {
  const { policies, consultationType, maxClaimAmount } = initForm;
  return Boolean(policies?.[0]?.insureds.length && consultationType?.length && maxClaimAmount);
}

function hasAmounts({ initForm, form }: ClaimState): boolean {
  const bill = amountOf(form.receiptAmount);
  if (bill <= 0 || bill > (initForm.maxClaimAmount ?? 0)) return false;
  if (form.secondClaim !== "true") return true;
  const paid = amountOf(form.secondClaimAmount);
  return paid > 0 && paid < bill && documentsOf(form, "settlementAdvice").length > 0;
}

/** What the first step asks for is there. */
export function isFormComplete(claim: ClaimState): boolean {
  const { form } = claim;
  const { patientId, policy, diagnosisCode, consultationDate, consultationType, secondClaim } = form;
  const answers = [patientId, policy, diagnosisCode, consultationDate, consultationType, secondClaim];
  const isDiagnosed = diagnosisCode !== OTHERS || Boolean(form.otherDiagnosis);
  return answers.every(Boolean) && isDiagnosed && !form.maternity && hasAmounts(claim);
}

export const needsReferral = ({ consultationType }: EBClaimForm): boolean => consultationType === PHARMACY;

/** The documents that the second step asks for are there. */
export const hasRequiredDocuments = (form: EBClaimForm): boolean =>
  documentsOf(form, "receipt").length > 0 && (!needsReferral(form) || documentsOf(form, "referral").length > 0);

/** It may be sent. */
export const isClaimComplete = (claim: ClaimState): boolean =>
  isFormComplete(claim) && hasRequiredDocuments(claim.form) && claim.form.agreed === true;
