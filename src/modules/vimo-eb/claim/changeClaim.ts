// Changes that the steps make to their claim.
import { store } from "@/framework/store/storeIndex";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { remove } from "@/platform/storage/files";
import type {
  Diagnosis,
  DocumentCategory,
  EBClaimDocument,
  EBClaimForm,
  Insured,
} from "@/src/shared/policies/group/claimTypes";
import { getClaim } from "@/src/shared/policies/group/selectors";
import { updateEBClaimFrom } from "../actions/claimActions";
import { documentsOf, MAX_DOCUMENTS, photosOf } from "./claimRules";
import { consultationDays } from "./consultationDays";

type Change = Partial<EBClaimForm> | ((form: EBClaimForm) => Partial<EBClaimForm>);

/**
 * Merges a change into the current form: photos arrive long after the tap, and the form may have changed meanwhile.
 * Deletes the files of photos that the change removes. Does nothing if the claim was sent or deleted, or the customer
 * has signed out.
 */
export function changeClaim(claimId: string, change: Change): void {
  const before = getClaim(store.getState(), claimId)?.form;
  if (!before) return;
  const form = { ...before, ...(typeof change === "function" ? change(before) : change) };
  store.dispatch(updateEBClaimFrom({ claimId, form }));
  const kept = photosOf(form).map(({ uri }) => uri);
  for (const { uri } of photosOf(before)) if (!kept.includes(uri)) remove(uri);
}

/**
 * Chooses the patient, or none if `insured` is undefined. Clears the consultation date if this patient can't claim for
 * that day.
 */
export function choosePatient(claimId: string, insured: Insured | undefined): void {
  const { min, max } = consultationDays(getClaim(store.getState(), claimId)?.initForm ?? {}, insured?.id);
  changeClaim(claimId, ({ consultationDate = "" }) => ({
    patientId: insured?.id,
    patientName: insured?.englishName,
    dependentNumber: insured?.number,
    consultationDate:
      consultationDate >= min.toISOString() && consultationDate <= max.toISOString() ? consultationDate : undefined,
  }));
}

export const chooseDiagnosis = (claimId: string, diagnosis: Diagnosis | undefined): void =>
  changeClaim(claimId, {
    diagnosisCode: diagnosis?.code,
    diagnosisName:
      diagnosis && ["en", "zh"].map((language) => resolveMultiLangStringByLang(diagnosis.desc, language)).join("-"),
  });

/**
 * Called if the customer hasn't claimed from another insurer. Removes the photos of that insurer's letters, and the
 * amount that it has paid.
 */
export const removeOtherInsurer = (claimId: string): void =>
  changeClaim(claimId, ({ files }) => ({
    secondClaim: "false",
    secondClaimAmount: undefined,
    files: { ...files, settlementAdvice: undefined },
  }));

const changeDocuments = (
  claimId: string,
  category: DocumentCategory,
  change: (documents: readonly EBClaimDocument[]) => readonly EBClaimDocument[],
) => changeClaim(claimId, (form) => ({ files: { ...form.files, [category]: change(documentsOf(form, category)) } }));

export const addDocument = (claimId: string, category: DocumentCategory, document: EBClaimDocument): void =>
  changeDocuments(claimId, category, (documents) => [...documents, document].slice(0, MAX_DOCUMENTS));

export const removeDocument = (
  claimId: string,
  category: DocumentCategory,
  { uri }: Pick<EBClaimDocument, "uri">,
): void => changeDocuments(claimId, category, (documents) => documents.filter((document) => document.uri !== uri));
