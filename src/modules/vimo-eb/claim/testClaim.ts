// For tests: a customer who can make claims, with the sandbox as the insurer's servers.
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { applySettings, signIn } from "@/scripts/requestHelpers";
import { registerPersistedReducer as registerProfile } from "@/src/modules/vimo-profile/persistedReducer";
import type { ClaimState } from "@/src/shared/policies/group/claimTypes";
import { getClaim, getUnsentClaim } from "@/src/shared/policies/group/selectors";
import { appendServerConfig, init } from "..";
import { registerPersistedReducer } from "../persistedReducer";
import { resetUploads } from "./claimUploads";
import { startClaim } from "./startClaim";

export const SERVICE = "/api/claims/outpatient";
export const POLICY = {
  id: "EB012345-0001",
  policyName: { en: "Group Medical Plan", zh: "團體醫療計劃" },
  policyNumber: "EB012345",
  certificateNumber: "0001",
  companyCode: "1",
};

export const OTHER_POLICY = { ...POLICY, id: "EB2-1", policyNumber: "EB2" };

export const hasUnsentClaim = ({ id } = POLICY) => getUnsentClaim(store.getState(), id) !== undefined;

/** Returns the claim that was begun on the policy. Throws if there is none. */
export function claim({ id } = POLICY): ClaimState {
  const found = getClaim(store.getState(), getUnsentClaim(store.getState(), id)?.id);
  if (!found) throw new Error("There is no claim");
  return found;
}

export const until = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};

export async function prepareClaims(): Promise<void> {
  await signIn();
  resetUploads();
  registerProfile();
  registerPersistedReducer();
  init();
  reducerRegistry.replaceReducers();
  applySettings({ system: { fetchRetryCount: 0 } });
  const address = `http://localhost${SERVICE}`;
  const policy = "policyNumber=${policyNumber}&certificateNumber=${certificateNumber}";
  store.dispatch(
    appendServerConfig({
      claimsubmit: {
        dependentsApiUrl: `${address}/dependents?${policy}`,
        consultationTypesApiUrl: `${address}/types?${policy}`,
        diagnosisListApiUrl: `${address}/types/\${consultType}/diagnoses`,
        submitClaimApiUrl: address,
      },
    }),
  );
}

/** Begins a claim, and resolves with its id once the form has loaded. */
export async function beginClaim(policy = POLICY): Promise<string> {
  const id = startClaim(policy);
  await until(() => !claim(policy).isLoading);
  return id;
}
