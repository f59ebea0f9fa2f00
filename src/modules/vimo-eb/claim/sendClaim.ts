import { dismissCustomOverlay, returnTo, showCustomOverlay } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { currentTree, frontScreenId, isOpenScreen } from "@/platform/navigation/navigation";
import { quiet } from "@/platform/quiet";
import type { UnsentClaim } from "@/src/shared/policies/group/claimTypes";
import { getClaim, getSentClaims } from "@/src/shared/policies/group/selectors";
import { SENDING_OVERLAY_ID } from "../definition";
import { hasAllPhotos } from "./lostPhotos";
import { openClaimStep } from "./openClaimStep";
import { outcomeOf, sendOnce } from "./sendings";

/** What the page that tells the outcome has to know. */
export type Told = Pick<UnsentClaim, "id" | "policy" | "outcome">;

/** The open page that says how a claim has ended, maybe below others or in another tab. */
export function findTold(isMeant: (told: Told) => boolean): string | undefined {
  const { tabs, modals } = currentTree();
  const pages: { id: string; passProps: { told?: Told } }[] = [...tabs, ...modals].flat();
  return pages.findLast(({ passProps: { told } }) => told && isMeant(told))?.id;
}

/** Opens that page, or returns to it. There's no way back from it, not even before it's drawn. */
export async function tellOutcome({ id, policy, outcome }: Told, componentId: string): Promise<void> {
  const page = findTold((told) => told.id === id && told.outcome === outcome);
  if (page) return returnTo(page);
  await openClaimStep(componentId, "makeNewClaimConfirmation", {
    told: { id, policy, outcome },
    topBar: { leftButtons: [], rightButtons: [] },
  });
}

/** Who came back and waits once more is told once. */
let lastWait: object | undefined;

/**
 * Covers the app until the outcome is there, and tells it. When the customer goes on meanwhile, or the app locks itself,
 * the cover is gone, and he hears of it on the home screen.
 */
export async function waitForOutcome(claimId: string, ended = outcomeOf(claimId)): Promise<void> {
  const wait = {};
  lastWait = wait;
  showCustomOverlay(SENDING_OVERLAY_ID, {}, { layout: { componentBackgroundColor: "transparent" } });
  await ended;
  if (lastWait !== wait || !isOpenScreen(SENDING_OVERLAY_ID)) return;
  dismissCustomOverlay(SENDING_OVERLAY_ID);
  const claim = getSentClaims(store.getState()).find(({ id }) => id === claimId);
  if (claim) quiet(tellOutcome(claim, frontScreenId()));
}

export async function sendClaim({ id, policy }: Told): Promise<void> {
  const findClaim = () => getClaim(store.getState(), id);
  if (!findClaim()) {
    // A page in another tab may still offer to send a claim that the insurer has. A deleted claim has no pages.
    quiet(tellOutcome({ id, policy, outcome: "sent" }, frontScreenId()));
    return;
  }
  if (!(await hasAllPhotos(id))) return;
  const claim = findClaim();
  if (claim) await waitForOutcome(id, sendOnce(claim));
}
