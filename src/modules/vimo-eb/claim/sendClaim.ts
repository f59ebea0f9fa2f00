import { dismissCustomOverlay, returnTo, showCustomOverlay } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { isOpenScreen } from "@/platform/navigation/navigation";
import { quiet } from "@/platform/quiet";
import { getClaim } from "@/src/shared/policies/group/selectors";
import { SENDING_OVERLAY_ID } from "../definition";
import { hasAllPhotos } from "./lostPhotos";
import { openClaimStep } from "./openClaimStep";
import { findSending, isTold, type Sending, startSending } from "./sendings";

/** Opens that page, or returns to it. There's no way back from it, not even before it's drawn. */
export async function tellOutcome(sending: Sending, componentId: string): Promise<void> {
  const { claimId, policy, outcome, page } = sending;
  if (page && isTold(sending)) return returnTo(page);
  sending.page = await openClaimStep(componentId, "makeNewClaimConfirmation", {
    sending: { claimId, policy, outcome },
    topBar: { leftButtons: [], rightButtons: [] },
  });
}

/** Who came back and waits once more is told once. */
let lastWait: object | undefined;

/**
 * Covers the app until the outcome is there, and tells it. When the customer goes on meanwhile, or the app locks itself,
 * the cover is gone, and he hears of it on the home screen.
 */
export async function waitForOutcome(sending: Sending): Promise<void> {
  const wait = {};
  lastWait = wait;
  showCustomOverlay(SENDING_OVERLAY_ID, {}, { layout: { componentBackgroundColor: "transparent" } });
  await sending.ended;
  if (lastWait !== wait || !isOpenScreen(SENDING_OVERLAY_ID)) return;
  dismissCustomOverlay(SENDING_OVERLAY_ID);
  quiet(tellOutcome(sending, getComponentId(store.getState())));
}

/** A page in another tab may still offer to send a claim that the insurer has. */
export async function sendClaim(claimId: string): Promise<void> {
  if (!(await hasAllPhotos(claimId))) return;
  const claim = getClaim(store.getState(), claimId);
  const sending = claim ? startSending(claim) : findSending((other) => other.claimId === claimId);
  if (sending) await waitForOutcome(sending);
}
