// What the steps do to the claim.
import { store } from "@/framework/store/storeIndex";
import { updateEBClaimFrom } from "../actions/claimActions";
import { getClaim } from "../selectors";
import { documentsOf, MOST_DOCUMENTS } from "./claimRules";
import type { DocumentCategory, EBClaimDocument, EBClaimForm, Insured } from "./types";

type Change = Partial<EBClaimForm> | ((form: EBClaimForm) => Partial<EBClaimForm>);

/** Lays a change over the form as it is now: photos arrive long after the tap that asked for them. */
export function changeClaim(change: Change): void {
  const { id, form } = getClaim(store.getState());
  // The customer has signed out meanwhile.
  if (!id) return;
  store.dispatch(updateEBClaimFrom({ ...form, ...(typeof change === "function" ? change(form) : change) }));
}

/** Without an insured person, none is chosen. */
export const choosePatient = (insured: Insured | undefined): void =>
  changeClaim({ patientId: insured?.id, patientName: insured?.englishName, dependentNumber: insured?.number });

const changeDocuments = (
  category: DocumentCategory,
  change: (documents: readonly EBClaimDocument[]) => readonly EBClaimDocument[],
) => changeClaim((form) => ({ files: { ...form.files, [category]: change(documentsOf(form, category)) } }));

export const addDocument = (category: DocumentCategory, document: EBClaimDocument): void =>
  changeDocuments(category, (documents) => [...documents, document].slice(0, MOST_DOCUMENTS));

export const removeDocument = (category: DocumentCategory, { uri }: EBClaimDocument): void =>
  changeDocuments(category, (documents) => documents.filter((document) => document.uri !== uri));
