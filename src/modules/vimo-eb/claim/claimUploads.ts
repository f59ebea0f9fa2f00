// Sends claims. The saved state holds the outcome of each one until the customer has read it, since the system may kill
// the app before.
import { isEqual } from "es-toolkit/predicate/isEqual";
import { delay } from "es-toolkit/promise/delay";
import { persistor, store } from "@/framework/store/storeIndex";
import { serializeError } from "@/net/serializeError";
import { uuidV1 } from "@/platform/crypto/uuid";
import { withBackgroundTime } from "@/platform/device/backgroundTime";
import type { ClaimState, EBClaimForm, UnsentClaim } from "@/src/shared/policies/group/claimTypes";
import { getSavedClaims, getSentClaims } from "@/src/shared/policies/group/selectors";
import * as actions from "../actions/claimActions";
import { logger } from "../log";
import { submitClaim } from "../services/submitClaim";
import { removePhotos } from "./photoFiles";

interface Upload {
  /** Cancels the request. */
  request: AbortController;
  /** Resolves when the outcome is in the state. */
  ended: Promise<void>;
}

/** The claims that this process is sending, by id. */
const uploads = new Map<string, Upload>();

/** Returns the form as it's saved, without undefined fields, so that it equals a form from the saved state. */
const plain = (form: EBClaimForm): unknown => JSON.parse(JSON.stringify(form));

/**
 * Returns the id of the message that sends the claim. If the form hasn't changed since the last attempt, the id stays
 * the same: the insurer may have received the claim, and then recognises it by the id.
 */
const messageIdFor = ({ form, lastSent }: ClaimState): string =>
  lastSent && isEqual(plain(lastSent.form), plain(form)) ? lastSent.messageId : uuidV1();

async function send(claim: ClaimState, request: AbortController): Promise<void> {
  const claimId = claim.id;
  const messageId = messageIdFor(claim);
  store.dispatch(actions.fetchEBClaimSubmitStarted({ claimId, messageId }));
  await persistor()?.flush();
  try {
    await submitClaim(claim, messageId, request);
  } catch (failure) {
    logger.error(`Submit claim - error, e: ${JSON.stringify(serializeError(failure))}`);
    store.dispatch(actions.fetchEBClaimSubmitFailure({ claimId }));
    return;
  }
  store.dispatch(actions.fetchEBClaimSubmitSuccess({ claimId }));
  // Saves the outcome first. If the photos were deleted before that and the system killed the app, the claim would come
  // back without photos. With new ones, the insurer would take it for another claim.
  await persistor()?.flush();
  removePhotos(claimId);
}

/** Sends the claim, unless it's being sent already. Resolves when the outcome is in the state. */
export function sendOnce(claim: ClaimState): Promise<void> {
  const last = uploads.get(claim.id);
  if (last) return last.ended;
  const request = new AbortController();
  // Keeps the app running in the background until the outcome is saved. Otherwise the next start would show the claim
  // as failed.
  const ended = withBackgroundTime(() => send(claim, request)).finally(() => uploads.delete(claim.id));
  uploads.set(claim.id, { request, ended });
  return ended;
}

/** Resolves when the claim is no longer being sent. */
export const whenOutcomeKnown = async (claimId: string): Promise<void> => uploads.get(claimId)?.ended;

/**
 * Called at each start. Marks claims as failed if they were still being sent when the last process ended. If such a
 * claim did arrive, the insurer recognises it when the customer sends it again. Deletes the photos of claims that have
 * arrived.
 */
export function failInterruptedUploads(): void {
  for (const { id: claimId, outcome } of getSavedClaims(store.getState())) {
    if (uploads.has(claimId)) continue;
    if (outcome === "pending") store.dispatch(actions.fetchEBClaimSubmitFailure({ claimId }));
    if (outcome === "sent") removePhotos(claimId);
  }
}

/**
 * Called at the sign-out. Waits up to `maxWaitMs` for the claims that are being sent, and then cancels them. Resolves
 * with the outcome that the customer hasn't read yet: "failed" unless all unread claims have arrived, or undefined if
 * there are none.
 */
export async function abortUploads(maxWaitMs: number): Promise<UnsentClaim["outcome"]> {
  const ids = getSentClaims(store.getState()).map(({ id }) => id);
  await Promise.race([Promise.allSettled(ids.map(whenOutcomeKnown)), delay(maxWaitMs)]);
  // The customer is about to read the outcome, so it must not change any more.
  for (const id of ids) uploads.get(id)?.request.abort();
  const unread = getSentClaims(store.getState()).filter(({ id }) => ids.includes(id));
  if (unread.some(({ outcome }) => outcome !== "sent")) return "failed";
  return unread[0]?.outcome;
}

/** For tests: forgets all running uploads, as a new process does. */
export const resetUploads = (): void => uploads.clear();
