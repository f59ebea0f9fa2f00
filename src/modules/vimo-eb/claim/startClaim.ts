import { pick } from "es-toolkit/object/pick";
import { store } from "@/framework/store/storeIndex";
import { getJovId } from "@/net/auth/authSelectors";
import { uuid } from "@/platform/crypto/uuid";
import { type ClaimedPolicy, claimedFields } from "@/src/shared/policies/group/claimTypes";
import { getUnsentClaim } from "@/src/shared/policies/group/selectors";
import { initClaimState } from "../actions/claimActions";
import { loadClaimForm, loadDiagnoses } from "./loadClaim";
import { checkPhotos } from "./lostPhotos";

/** Begins a claim on a policy, or opens the unsent one as the customer left it. Returns the claim's id. */
export function startClaim(policy: ClaimedPolicy): string {
  const state = store.getState();
  const { id, customer, form, lastSent } = getUnsentClaim(state, policy.id) ?? {
    id: uuid(),
    customer: getJovId(state),
    form: { policy: policy.id, companyCode: policy.companyCode },
  };
  const claimed = pick(policy, [...claimedFields]);
  store.dispatch(initClaimState({ id, customer, policy: claimed, opened: Date.now(), form, lastSent }));
  loadClaimForm(id);
  if (form.consultationType) loadDiagnoses(id);
  checkPhotos(id);
  return id;
}
