import { dismissCustomOverlay, pop, returnTo, showCustomOverlay } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { markHandled } from "@/platform/markHandled";
import { currentTree, frontScreenId, isOpenScreen } from "@/platform/navigation/navigation";
import type { UnsentClaim } from "@/src/shared/policies/group/claimTypes";
import { getClaim, getSentClaims } from "@/src/shared/policies/group/selectors";
import { SENDING_OVERLAY_ID } from "../definition";
import { sendOnce, whenOutcomeKnown } from "./claimUploads";
import { checkPhotos } from "./lostPhotos";
import { openClaimStep } from "./openClaimStep";

/** The data that the outcome page needs. */
export type SentClaim = Pick<UnsentClaim, "id" | "policy" | "outcome">;

/**
 * Returns the id of the last matching outcome page that is open, maybe below other pages or in another tab. Returns
 * undefined if there is none.
 */
export function findOutcomePage(isMatch: (sentClaim: SentClaim) => boolean): string | undefined {
  const { tabs, modals } = currentTree();
  const pages: { id: string; passProps: { sentClaim?: SentClaim } }[] = [...tabs, ...modals].flat();
  return pages.findLast(({ passProps: { sentClaim } }) => sentClaim && isMatch(sentClaim))?.id;
}

/**
 * Opens the outcome page, or returns to it if it's already open. The page never shows a back button, not even while it
 * loads.
 */
export async function showOutcome({ id, policy, outcome }: SentClaim, componentId: string): Promise<void> {
  const page = findOutcomePage((sentClaim) => sentClaim.id === id && sentClaim.outcome === outcome);
  if (page) return returnTo(page);
  await openClaimStep(componentId, "makeNewClaimConfirmation", {
    sentClaim: { id, policy, outcome },
    topBar: { leftButtons: [], rightButtons: [] },
  });
}

/**
 * Identifies the latest call of `waitForOutcome`. If the customer comes back to the claim and waits again, only the
 * latest call shows the outcome.
 */
let lastWait: object | undefined;

/**
 * Covers the app until the outcome is known, and then shows it. The overlay closes earlier if the customer presses its
 * button, or if the app locks. `outcomeSaga` then shows the outcome on the home screen.
 */
export async function waitForOutcome(claimId: string, ended = whenOutcomeKnown(claimId)): Promise<void> {
  const wait = {};
  lastWait = wait;
  showCustomOverlay(SENDING_OVERLAY_ID, {}, { layout: { componentBackgroundColor: "transparent" } });
  await ended;
  if (lastWait !== wait || !isOpenScreen(SENDING_OVERLAY_ID)) return;
  dismissCustomOverlay(SENDING_OVERLAY_ID);
  const claim = getSentClaims(store.getState()).find(({ id }) => id === claimId);
  if (claim) markHandled(showOutcome(claim, frontScreenId()));
}

export async function sendClaim({ id, policy }: SentClaim): Promise<void> {
  const findClaim = () => getClaim(store.getState(), id);
  if (!findClaim()) {
    // The insurer has already received this claim, but a page in another tab still offers to send it. The claim can't
    // have been deleted, since that closes all its pages.
    markHandled(showOutcome({ id, policy, outcome: "sent" }, frontScreenId()));
    return;
  }
  if (!(await checkPhotos(id))) return;
  const claim = findClaim();
  if (!claim) return;
  // The claim may have failed in another tab. While that outcome page is open, no other one opens.
  const outdated = findOutcomePage((sentClaim) => sentClaim.id === id);
  if (outdated) pop(outdated);
  await waitForOutcome(id, sendOnce(claim));
}
