// Claims at the sign-out: warns the customer if some are unsent, deletes their photos, and shows the outcome of those
// that were sent. The sign-out empties the state, so no other page could show it.
import { whenFirstScreenShown } from "@/framework/navigation/whenFirstScreenShown";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { getJovId } from "@/net/auth/authSelectors";
import { alert } from "@/platform/dialogs/dialogs";
import { whenNoQuestionIsOpen } from "@/platform/dialogs/questions";
import { markHandled } from "@/platform/markHandled";
import * as plainStore from "@/platform/storage/plainStore";
import type { UnsentClaim } from "@/src/shared/policies/group/claimTypes";
import { getSavedClaims } from "@/src/shared/policies/group/selectors";
import { hasEntries } from "./claim/claimRules";
import { abortUploads } from "./claim/claimUploads";
import { removeAllPhotos } from "./claim/photoFiles";
import "./claim/texts";

/** Less than the 5 seconds that the sign-out waits for `cleanUpClaims`. */
const MAX_WAIT_MS = 4000;

/**
 * The storage key of an outcome that the customer hasn't read yet: "sent" or "failed". It outlives the sign-out, so it
 * contains nothing about the claim or the customer.
 */
const OUTCOME_KEY = "phone/claimOutcome";

let isShowing = false;

async function showStoredOutcome(): Promise<void> {
  const outcome = await plainStore.get(OUTCOME_KEY);
  if (!outcome || isShowing) return;
  isShowing = true;
  // The customer may still be reading why they were signed out.
  await whenNoQuestionIsOpen();
  const isSent = outcome === "sent";
  const answer = await alert({
    title: isSent ? t("UI_EB_MAKE_CLAIM_EXPANSION_SUBMISSION_SUCCESS_TITLE") : t("UI_EB_MAKE_CLAIM_LOST"),
    message: isSent ? t("UI_EB_MAKE_CLAIM_EXPANSION_SUBMISSION_SUCCESS") : t("UI_EB_MAKE_CLAIM_LOST_MESSAGE"),
    buttons: [{ text: t("UI_OK") }],
  });
  isShowing = false;
  if (answer !== null) await plainStore.remove(OUTCOME_KEY);
}

/**
 * Shows the outcome of claims that a sign-out has deleted. Called at each launch, too: the system may have killed the
 * app before the customer read it.
 */
export const showLastOutcome = (): Promise<void> => markHandled(showStoredOutcome());

/**
 * Returns a warning if a sign-out would delete claims. Ignores those that are still being sent: `cleanUpClaims` waits
 * for them, and the customer reads their outcome.
 */
export function getUnsentClaimsWarning(): string | undefined {
  const state = store.getState();
  const isUnsent = ({ customer, outcome, form }: UnsentClaim) =>
    customer === getJovId(state) && outcome !== "pending" && hasEntries(form);
  return getSavedClaims(state).some(isUnsent) ? t("UI_EB_MAKE_CLAIM_UNSENT") : undefined;
}

export async function cleanUpClaims(): Promise<void> {
  // If the app was killed during a sign-out, the next start calls this. The alert's texts are only in the customer's
  // language once the first screen is shown.
  const isReady = whenFirstScreenShown();
  const outcome = await abortUploads(MAX_WAIT_MS);
  await removeAllPhotos();
  if (!outcome) return;
  await plainStore.set(OUTCOME_KEY, outcome);
  markHandled(isReady.then(showLastOutcome));
}
