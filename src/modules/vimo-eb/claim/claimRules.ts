// When a claim is complete.
import {
  type ClaimState,
  type ConsultationType,
  type DocumentCategory,
  documentCategories,
  type EBClaimForm,
} from "@/src/shared/policies/group/claimTypes";

export const HERBALIST = "H";
const PHARMACY = "Pharmacy";
/** The diagnosis that the customer puts in words of his own. */
export const OTHERS = "OTHERS";
/** In one category. */
export const MAX_DOCUMENTS = 5;

/** A text as the amount fields let it through. Nothing entered counts as 0. */
export const amountOf = (text: string | undefined): number => Number(text || 0);

export const documentsOf = ({ files }: EBClaimForm, category: DocumentCategory) => files?.[category] ?? [];

/** In the order in which they are sent. */
export const photosOf = (form: EBClaimForm) =>
  documentCategories.flatMap((category) => documentsOf(form, category).map(({ uri }) => ({ category, uri })));

export type Filled = Pick<ClaimState, "initForm" | "form">;

export const findConsultationType = ({ initForm, form }: Filled): ConsultationType | undefined =>
  initForm.consultationType?.find(({ id }) => id === form.consultationType);

/** They are there from the start, or as soon as it's known that only one person is insured. */
const GIVEN = ["policy", "companyCode", "patientId", "patientName", "dependentNumber"];

/** The customer has entered something. */
export const hasEntries = (form: EBClaimForm): boolean =>
  Object.entries(form).some(([name, entry]) => !GIVEN.includes(name) && Boolean(entry));

/** Without any of these, no claim can be made. */
export function canFillIn({ initForm }: Pick<ClaimState, "initForm">): boolean {
  const { policies, consultationType, maxClaimAmount } = initForm;
  return Boolean(policies?.[0]?.insureds.length && consultationType?.length && maxClaimAmount);
}

function hasAmounts({ initForm, form }: Filled): boolean {
  const bill = amountOf(form.receiptAmount);
  if (bill <= 0 || bill > (initForm.maxClaimAmount ?? 0)) return false;
  if (form.secondClaim !== "true") return true;
  const paid = amountOf(form.secondClaimAmount);
  return paid > 0 && paid < bill && documentsOf(form, "settlementAdvice").length > 0;
}

/** What the first step asks for is there. */
export function isFormComplete(claim: Filled): boolean {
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
export const isClaimComplete = (claim: Filled): boolean =>
  isFormComplete(claim) && hasRequiredDocuments(claim.form) && claim.form.agreed === true;
