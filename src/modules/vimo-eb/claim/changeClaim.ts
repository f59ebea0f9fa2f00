// What the steps do to the claim.
import { store } from "@/framework/store/storeIndex";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { updateEBClaimFrom } from "../actions/claimActions";
import { getClaim } from "../selectors";
import { documentsOf, MOST_DOCUMENTS } from "./claimRules";
import { consultationDays } from "./consultationDays";
import type { Diagnosis, DocumentCategory, EBClaimDocument, EBClaimForm, Insured } from "./types";

type Change = Partial<EBClaimForm> | ((form: EBClaimForm) => Partial<EBClaimForm>);

/** Lays a change over the form as it is now: photos arrive long after the tap that asked for them. */
export function changeClaim(change: Change): void {
  const { id, form } = getClaim(store.getState());
  // The customer has signed out meanwhile.
  if (!id) return;
  store.dispatch(updateEBClaimFrom({ ...form, ...(typeof change === "function" ? change(form) : change) }));
}

/** Without an insured person, none is chosen. A day on which he wasn't insured has to be chosen anew. */
export function choosePatient(insured: Insured | undefined): void {
  const { min, max } = consultationDays(getClaim(store.getState()).initForm, insured?.id);
  changeClaim(({ consultationDate = "" }) => ({
    patientId: insured?.id,
    patientName: insured?.englishName,
    dependentNumber: insured?.number,
    consultationDate:
      consultationDate >= min.toISOString() && consultationDate <= max.toISOString() ? consultationDate : undefined,
  }));
}

export const chooseDiagnosis = (diagnosis: Diagnosis | undefined): void =>
  changeClaim({
    diagnosisCode: diagnosis?.code,
    diagnosisName:
      diagnosis && ["en", "zh"].map((language) => resolveMultiLangStringByLang(diagnosis.desc, language)).join("-"),
  });

/** No other insurer pays, so its letters have no place in the claim. */
export const claimFromOneInsurer = (): void =>
  changeClaim(({ files }) => ({
    secondClaim: "false",
    secondClaimAmount: undefined,
    files: { ...files, settlementAdvice: undefined },
  }));

const changeDocuments = (
  category: DocumentCategory,
  change: (documents: readonly EBClaimDocument[]) => readonly EBClaimDocument[],
) => changeClaim((form) => ({ files: { ...form.files, [category]: change(documentsOf(form, category)) } }));

export const addDocument = (category: DocumentCategory, document: EBClaimDocument): void =>
  changeDocuments(category, (documents) => [...documents, document].slice(0, MOST_DOCUMENTS));

export const removeDocument = (category: DocumentCategory, { uri }: EBClaimDocument): void =>
  changeDocuments(category, (documents) => documents.filter((document) => document.uri !== uri));
