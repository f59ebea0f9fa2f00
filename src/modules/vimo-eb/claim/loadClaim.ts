// Loads what the steps of a claim offer: patients, consultation types and diagnoses.
import { store } from "@/framework/store/storeIndex";
import { warnDevelopers } from "@/framework/warnDevelopers";
import { getClaim } from "@/src/shared/policies/group/selectors";
import * as actions from "../actions/claimActions";
import { fetchDiagnoses, fetchInitForm } from "../services/claimService";
import { changeClaim, chooseDiagnosis, choosePatient } from "./changeClaim";
import { findConsultationType, isFormLoaded } from "./claimRules";

const claimOf = (claimId: string) => getClaim(store.getState(), claimId);

interface Outcomes<T> {
  started(claim: actions.ClaimIdPayload): { type: string };
  success(reply: actions.ClaimIdPayload & { result: T }): { type: string };
  failure(claim: actions.ClaimIdPayload): { type: string };
}

/**
 * Returns a function that stores a reply in the state. For each claim, only the reply to the last request counts, and
 * only while the claim exists.
 */
function createLoader<T>({ started, success, failure }: Outcomes<T>) {
  const last = new Map<string, Promise<T>>();
  return async (claimId: string, request: Promise<T>): Promise<void> => {
    last.set(claimId, request);
    store.dispatch(started({ claimId }));
    const outcome = await request.then(
      (result) => success({ claimId, result }),
      () => failure({ claimId }),
    );
    if (last.get(claimId) !== request) return;
    last.delete(claimId);
    if (claimOf(claimId)) store.dispatch(outcome);
  };
}

const loadInto = {
  form: createLoader({
    started: actions.fetchEBClaimInitFormStarted,
    success: actions.fetchEBClaimInitFormSuccess,
    failure: actions.fetchEBClaimInitFormFailure,
  }),
  diagnoses: createLoader({
    started: actions.fetchEBClaimDiagnosisListStarted,
    success: actions.fetchEBClaimDiagnosisListSuccess,
    failure: actions.fetchEBClaimDiagnosisListFailure,
  }),
};

/**
 * Clears answers that the insurer no longer offers: the customer may have begun the claim weeks ago. If only one person
 * is insured, chooses them as the patient.
 */
function clearWithdrawnAnswers(claimId: string): void {
  const claim = claimOf(claimId);
  if (!claim) return;
  if (!isFormLoaded(claim)) {
    warnDevelopers("The claim form needs patients, consultation types and maxClaimAmount");
    return;
  }
  const insureds = claim.initForm.policies?.[0]?.insureds ?? [];
  const chosen = insureds.find(({ id }) => id === claim.form.patientId);
  choosePatient(claimId, chosen ?? (insureds.length === 1 ? insureds[0] : undefined));
  if (!findConsultationType(claim)) chooseConsultationType(claimId, undefined);
}

/** Loads the patients, the consultation types and the highest amount. */
export async function loadClaimForm(claimId: string): Promise<void> {
  const policy = claimOf(claimId)?.policy;
  if (!policy) return;
  await loadInto.form(claimId, fetchInitForm(policy));
  clearWithdrawnAnswers(claimId);
}

/** Loads the diagnoses of the chosen consultation type. Clears the chosen diagnosis if it's no longer offered. */
export async function loadDiagnoses(claimId: string): Promise<void> {
  const consultationType = claimOf(claimId)?.form.consultationType;
  await loadInto.diagnoses(claimId, consultationType ? fetchDiagnoses(consultationType) : Promise.resolve([]));
  const { diagnosisList = [], form } = claimOf(claimId) ?? {};
  const isOffered = diagnosisList.some(({ code }) => code === form?.diagnosisCode);
  if (diagnosisList.length > 0 && form?.diagnosisCode && !isOffered) chooseDiagnosis(claimId, undefined);
}

/**
 * Chooses the consultation type, or none if `id` is undefined. Clears the diagnosis, since each type has its own list.
 */
export function chooseConsultationType(claimId: string, id: string | undefined): void {
  if (claimOf(claimId)?.form.consultationType === id) return;
  changeClaim(claimId, { consultationType: id, diagnosisCode: undefined, diagnosisName: undefined });
  loadDiagnoses(claimId);
}
