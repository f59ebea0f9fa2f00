import { pick } from "es-toolkit/object/pick";
import { store } from "@/framework/store/storeIndex";
import { uuid } from "@/platform/uuid";
import { initClaimState } from "../actions/claimActions";
import { getClaim, getHasUnsentClaim } from "../selectors";
import { loadClaimForm } from "./loadClaim";
import { removePhotos } from "./sendClaim";
import { type ClaimedPolicy, claimedFields } from "./types";

/**
 * For every way into a claim. Who comes back to one that he hasn't sent finds it as it was, whatever has taken him away.
 */
export function beginClaim(policy: ClaimedPolicy): void {
  const state = store.getState();
  const goesOn = getHasUnsentClaim(state) && getClaim(state).policy?.id === policy.id;
  if (!goesOn) {
    store.dispatch(
      initClaimState({
        id: uuid(),
        policy: pick(policy, [...claimedFields]),
        form: { policy: policy.id, companyCode: policy.companyCode },
      }),
    );
    removePhotos();
  }
  loadClaimForm();
}
