import { dismissCustomOverlay, showCustomOverlay } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { plainFailure } from "@/net/plainFailure";
import { stillPresent } from "@/net/stillPresent";
import { removePickedPictures } from "@/platform/pickers";
import { holdLockOff } from "@/src/utils/holdLockOff";
import * as actions from "../actions/claimActions";
import { SENDING_OVERLAY_ID } from "../definition";
import { logger } from "../log";
import { getClaim } from "../selectors";
import { submitClaim } from "../services/submitClaim";
import { openClaimStep } from "./openClaimStep";
import type { ClaimedPolicy, ClaimState } from "./types";
import { watchClaim } from "./watchClaim";

/** By the claim's id. After a lock one may still be on its way. */
const underWay = new Map<string | undefined, Promise<void>>();

/** Not while photos are being read. */
export function removePhotos(): void {
  if (underWay.size === 0) removePickedPictures().catch(() => undefined);
}

/** Never rejects: the store tells how it went. */
async function send(claim: ClaimState): Promise<void> {
  const isSameClaim = watchClaim();
  const tell = (action: { type: string }) => isSameClaim() && store.dispatch(action);
  tell(actions.fetchEBClaimSubmitStarted());
  // Who waits touches nothing. After a sign-out nobody waits any more.
  const waiting = setInterval(() => isSameClaim() && holdLockOff(), 1000);
  const outcome = await submitClaim(claim).then(
    () => actions.fetchEBClaimSubmitSuccess("ok"),
    (failure) => {
      const error = plainFailure(failure);
      logger.error(`Submit claim - error, e: ${JSON.stringify(error)}`);
      return actions.fetchEBClaimSubmitFailure(error);
    },
  );
  clearInterval(waiting);
  underWay.delete(claim.id);
  tell(outcome);
  if (isSameClaim() && actions.fetchEBClaimSubmitSuccess.match(outcome)) removePhotos();
}

/** A claim that is on its way already, or has arrived, isn't sent again. */
async function sendOnce(claim: ClaimState): Promise<void> {
  if (claim.claimSubmitStatus === "ok") return;
  if (!underWay.has(claim.id)) underWay.set(claim.id, send(claim));
  await underWay.get(claim.id);
}

/** The claim that was sent and whose outcome the customer hasn't seen yet. */
let untold: string | undefined;

/** He has pressed the button, and a lock came in between. By now the insurer has his claim, or is still receiving it. */
export function isOutcomeDue(policy: ClaimedPolicy): boolean {
  const claim = getClaim(store.getState());
  const isTaken = underWay.has(claim.id) || claim.claimSubmitStatus === "ok";
  return isTaken && claim.id === untold && claim.policy?.id === policy.id;
}

/** Sends the claim and leads on to the page that says how it went. Meanwhile the customer can't go elsewhere. */
export async function sendClaim(): Promise<void> {
  const claim = getClaim(store.getState());
  untold = claim.id;
  showCustomOverlay(SENDING_OVERLAY_ID, {}, { layout: { componentBackgroundColor: "transparent" } });
  try {
    await stillPresent(sendOnce(claim));
  } catch {
    // The app has locked itself, or the customer has signed out.
    return;
  } finally {
    dismissCustomOverlay(SENDING_OVERLAY_ID);
  }
  // Who came back and waited once more is told once.
  if (untold !== claim.id) return;
  untold = undefined;
  openClaimStep(getComponentId(store.getState()), "makeNewClaimConfirmation");
}
