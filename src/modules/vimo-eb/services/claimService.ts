// Fetches what the customer can choose in an out-patient claim: patients, consultation types and diagnoses.
import { store } from "@/framework/store/storeIndex";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { fillAddress } from "@/net/fillAddress";
import { isRefusal } from "@/net/isRefusal";
import type { Variables } from "@/net/stringFormatter";
import type { ClaimedPolicy, Diagnosis, EBClaimInitForm } from "@/src/shared/policies/group/claimTypes";
import { getClaimAddresses } from "@/src/shared/policies/group/selectors";
import type { ClaimAddresses } from "@/src/shared/policies/group/types";
import { readConsultationTypes, readDependents, readDiagnoses } from "./readClaimReplies";

const headers = { "Content-Type": "application/json", Accept: "application/json" };

/**
 * Sends a GET request to one of the configured claim addresses, after filling in the values, and
 * returns the parsed body unchecked. The `read...` functions turn it into typed records.
 */
async function ask(address: keyof ClaimAddresses, values: Variables): Promise<unknown> {
  const url = fillAddress(getClaimAddresses(store.getState())[address] ?? "", values);
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, isRefusal);
  // Any status but 200 rejects with the reply itself, not an `Error`, so callers can look at its
  // status.
  if (reply.status !== 200) throw reply;
  return reply.json();
}

/**
 * Merges two replies into one form. The requests run one after the other, so if the first fails,
 * the second isn't sent and the whole form is rejected.
 */
export async function fetchInitForm({ policyNumber, certificateNumber }: ClaimedPolicy): Promise<EBClaimInitForm> {
  const policy = { policyNumber, certificateNumber };
  const dependents = readDependents(await ask("dependentsApiUrl", { featureName: "claimsubmit", ...policy }));
  return { ...dependents, ...readConsultationTypes(await ask("consultationTypesApiUrl", policy)) };
}

/**
 * The diagnoses depend on the consultation type, so they are fetched apart from the initial form.
 */
export const fetchDiagnoses = async (consultType: string): Promise<Diagnosis[]> =>
  readDiagnoses(await ask("diagnosisListApiUrl", { consultType }));
