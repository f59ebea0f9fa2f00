// What the steps of a claim offer, from the insurer.
import { store } from "@/framework/store/storeIndex";
import { plainFailure } from "@/net/plainFailure";
import * as actions from "../actions/claimActions";
import { getClaim } from "../selectors";
import { fetchDiagnoses, fetchInitForm } from "../services/claimService";
import { changeClaim, choosePatient } from "./changeClaim";
import { watchClaim } from "./watchClaim";

interface Outcomes<T> {
  started(): { type: string };
  success(result: T): { type: string };
  failure(error: ReturnType<typeof plainFailure>): { type: string };
}

/** Only the last request counts, and only for the claim that it was made for. */
function loader<T>({ started, success, failure }: Outcomes<T>) {
  let last: Promise<T> | undefined;
  return async (request: Promise<T>): Promise<void> => {
    const isSameClaim = watchClaim();
    last = request;
    store.dispatch(started());
    const outcome = await request.then(success, (error) => failure(plainFailure(error)));
    if (last === request && isSameClaim()) store.dispatch(outcome);
  };
}

const loadInto = {
  form: loader({
    started: actions.fetchEBClaimInitFormStarted,
    success: actions.fetchEBClaimInitFormSuccess,
    failure: actions.fetchEBClaimInitFormFailure,
  }),
  diagnoses: loader({
    started: actions.fetchEBClaimDiagnosisListStarted,
    success: actions.fetchEBClaimDiagnosisListSuccess,
    failure: actions.fetchEBClaimDiagnosisListFailure,
  }),
};

/** Patients, consultation types and the limit. */
export async function loadClaimForm(): Promise<void> {
  const { policy } = getClaim(store.getState());
  if (!policy) return;
  await loadInto.form(fetchInitForm(policy));
  const { initForm, form } = getClaim(store.getState());
  const [only, ...others] = initForm.policies?.[0]?.insureds ?? [];
  if (only && others.length === 0 && !form.patientId) choosePatient(only);
}

/** Those of the chosen consultation type. */
export async function loadDiagnoses(): Promise<void> {
  const { consultationType } = getClaim(store.getState()).form;
  await loadInto.diagnoses(consultationType ? fetchDiagnoses(consultationType) : Promise.resolve([]));
}

/** Without an id, none is chosen. What was diagnosed belongs to the type before. */
export function chooseConsultationType(id: string | undefined): void {
  if (getClaim(store.getState()).form.consultationType === id) return;
  changeClaim({ consultationType: id, diagnosisCode: undefined, diagnosisName: undefined });
  loadDiagnoses();
}
