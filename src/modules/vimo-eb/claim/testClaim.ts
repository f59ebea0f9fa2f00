// For tests: a customer who can make claims, with the sandbox behind him.
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { configure, signIn } from "@/scripts/tryRequests";
import { registerPersistedReducer as registerProfile } from "@/src/modules/vimo-profile/persistedReducer";
import { appendServerConfig, init } from "..";
import { getClaim } from "../selectors";
import { beginClaim } from "./beginClaim";

export const SERVICE = "/api/claims/outpatient";
export const POLICY = { id: "EB012345-0001", policyNumber: "EB012345", certificateNumber: "0001", companyCode: "1" };

export const claim = () => getClaim(store.getState());
export const until = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};

export async function prepareClaims(): Promise<void> {
  await signIn();
  registerProfile();
  init();
  reducerRegistry.replaceReducers();
  configure({ system: { fetchRetryCount: 0 } });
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

export async function begin(policy = POLICY): Promise<void> {
  beginClaim(policy);
  await until(() => !claim().isLoading);
}
