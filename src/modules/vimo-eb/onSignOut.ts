// No claim stays on the phone when its customer leaves. So it's now that he learns what has become of those that he has
// sent.
import { whenFirstScreenShown } from "@/framework/navigation/whenFirstScreenShown";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { getJovId } from "@/net/auth/authSelectors";
import { alert } from "@/platform/dialogs/dialogs";
import { whenAnswered } from "@/platform/dialogs/questions";
import { markHandled } from "@/platform/markHandled";
import * as plainStore from "@/platform/storage/plainStore";
import type { UnsentClaim } from "@/src/shared/policies/group/claimTypes";
import { getSavedClaims } from "@/src/shared/policies/group/selectors";
import { hasEntries } from "./claim/claimRules";
import { abortUploads } from "./claim/claimUploads";
import { removeAllPhotos } from "./claim/photoFiles";
import "./claim/texts";

/** In ms. The sign-out waits for little longer. */
const MAX_WAIT_MS = 4000;

/** Holds "sent" or "failed" until that was read, and nothing of the claim or its customer. */
const OUTCOME = "phone/claimOutcome";

let isOpen = false;

async function tell(): Promise<void> {
  const outcome = await plainStore.get(OUTCOME);
  if (!outcome || isOpen) return;
  isOpen = true;
  // He may be reading why he is signed out.
  await whenAnswered();
  const isSent = outcome === "sent";
  const answer = await alert({
    title: isSent ? t("UI_EB_MAKE_CLAIM_EXPANSION_SUBMISSION_SUCCESS_TITLE") : t("UI_EB_MAKE_CLAIM_LOST"),
    message: isSent ? t("UI_EB_MAKE_CLAIM_EXPANSION_SUBMISSION_SUCCESS") : t("UI_EB_MAKE_CLAIM_LOST_MESSAGE"),
    buttons: [{ text: t("UI_OK") }],
  });
  isOpen = false;
  if (answer !== null) await plainStore.remove(OUTCOME);
}

/** Also for each launch: the phone may have ended the app before he read it. */
export const showLastOutcome = (): Promise<void> => markHandled(tell());

/** One that's on its way isn't lost yet: the customer learns below what has become of it. */
export function getUnsentClaimsWarning(): string | undefined {
  const state = store.getState();
  const isUnsent = ({ customer, outcome, form }: UnsentClaim) =>
    customer === getJovId(state) && outcome !== "pending" && hasEntries(form);
  return getSavedClaims(state).some(isUnsent) ? t("UI_EB_MAKE_CLAIM_UNSENT") : undefined;
}

export async function cleanUpClaims(): Promise<void> {
  // Before, an app that finishes a sign-out of its last process doesn't speak his language yet.
  const isReady = whenFirstScreenShown();
  const outcome = await abortUploads(MAX_WAIT_MS);
  await removeAllPhotos();
  if (!outcome) return;
  await plainStore.set(OUTCOME, outcome);
  markHandled(isReady.then(showLastOutcome));
}
