import { pick } from "es-toolkit/object/pick";
import { store } from "@/framework/store/storeIndex";
import { getJovId } from "@/net/auth/authSelectors";
import { uuid } from "@/platform/crypto/uuid";
import { type ClaimedPolicy, claimedFields } from "@/src/shared/policies/group/claimTypes";
import { getUnsentClaim } from "@/src/shared/policies/group/selectors";
import { initClaimState } from "../actions/claimActions";
import { loadClaimForm, loadDiagnoses } from "./loadClaim";
import { hasAllPhotos } from "./lostPhotos";

/**
 * For every way into a claim. Who comes back to one that he hasn't sent finds it as it was, whatever has taken him away.
 * Gives the claim's id.
 */
export function beginClaim(policy: ClaimedPolicy): string {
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
  hasAllPhotos(id);
  return id;
}
