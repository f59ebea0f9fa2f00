// Rules that decide when a claim is complete.
import {
  type ClaimState,
  type ConsultationType,
  type DocumentCategory,
  documentCategories,
  type EBClaimForm,
} from "@/src/shared/policies/group/claimTypes";

export const HERBALIST = "H";
const PHARMACY = "Pharmacy";
/** The code of a diagnosis that customers describe in their own words. */
export const OTHER_DIAGNOSIS = "OTHERS";
/** The maximum number of photos in each category. */
export const MAX_DOCUMENTS = 5;

/** Converts the text of an amount field. Returns 0 for an empty one. */
export const parseAmount = (text: string | undefined): number => Number(text || 0);

export const documentsOf = ({ files }: EBClaimForm, category: DocumentCategory) => files?.[category] ?? [];

/** Returns all photos in the order in which they are sent. */
export const photosOf = (form: EBClaimForm) =>
  documentCategories.flatMap((category) => documentsOf(form, category).map(({ uri }) => ({ category, uri })));

export type FilledClaim = Pick<ClaimState, "initForm" | "form">;

export const findConsultationType = ({ initForm, form }: FilledClaim): ConsultationType | undefined =>
  initForm.consultationType?.find(({ id }) => id === form.consultationType);

/**
 * Fields that don't count as the customer's entries, because the app can fill them in by itself. It chooses the patient
 * if only one person is insured.
 */
const FILLED_BY_APP = ["policy", "companyCode", "patientId", "patientName", "dependentNumber"];

/** Returns true if the customer has entered something. */
export const hasEntries = (form: EBClaimForm): boolean =>
  Object.entries(form).some(([name, entry]) => !FILLED_BY_APP.includes(name) && Boolean(entry));

/**
 * Returns true if the patients, the consultation types and the highest amount have loaded. Without them, the customer
 * can't make a claim.
 */
export function isFormLoaded({ initForm }: Pick<ClaimState, "initForm">): boolean {
  const { policies, consultationType, maxClaimAmount } = initForm;
  return Boolean(policies?.[0]?.insureds.length && consultationType?.length && maxClaimAmount);
}

function hasAmounts({ initForm, form }: FilledClaim): boolean {
  const bill = parseAmount(form.receiptAmount);
  if (bill <= 0 || bill > (initForm.maxClaimAmount ?? 0)) return false;
  if (form.secondClaim !== "true") return true;
  const paid = parseAmount(form.secondClaimAmount);
  return paid > 0 && paid < bill && documentsOf(form, "settlementAdvice").length > 0;
}

/** Returns true if the first step is complete. */
export function isFormComplete(claim: FilledClaim): boolean {
  const { form } = claim;
  const { patientId, policy, diagnosisCode, consultationDate, consultationType, secondClaim } = form;
  const answers = [patientId, policy, diagnosisCode, consultationDate, consultationType, secondClaim];
  const isDiagnosed = diagnosisCode !== OTHER_DIAGNOSIS || Boolean(form.otherDiagnosis);
  return answers.every(Boolean) && isDiagnosed && !form.maternity && hasAmounts(claim);
}

export const needsReferral = ({ consultationType }: EBClaimForm): boolean => consultationType === PHARMACY;

/** Returns true if the second step is complete. */
export const hasRequiredDocuments = (form: EBClaimForm): boolean =>
  documentsOf(form, "receipt").length > 0 && (!needsReferral(form) || documentsOf(form, "referral").length > 0);

/** Returns true if the claim can be sent. */
export const isClaimComplete = (claim: FilledClaim): boolean =>
  isFormComplete(claim) && hasRequiredDocuments(claim.form) && claim.form.agreed === true;
