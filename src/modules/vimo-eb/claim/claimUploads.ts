// Sends claims. What has become of each stands in the saved state until its customer has read it: the phone may end the
// app before.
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

interface Sending {
  /** Ends the request. */
  request: AbortController;
  /** Kept when the outcome is saved. */
  ended: Promise<void>;
}

/** The claims that this process is sending, by their ids. */
const sendings = new Map<string, Sending>();

/** As it's saved: without what is undefined. */
const plain = (form: EBClaimForm): unknown => JSON.parse(JSON.stringify(form));

/** The same one for the same claim: maybe it arrived, and only the answer didn't. */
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
  // An app that ended before would offer the claim again. With other photos it would be another one to the insurer.
  await persistor()?.flush();
  removePhotos(claimId);
}

/** Resolves when the outcome is there. A claim that is on its way isn't sent again. */
export function sendOnce(claim: ClaimState): Promise<void> {
  const last = sendings.get(claim.id);
  if (last) return last.ended;
  const request = new AbortController();
  // Until the outcome is saved: an app that was ended before would take the claim for lost.
  const ended = withBackgroundTime(() => send(claim, request)).finally(() => sendings.delete(claim.id));
  sendings.set(claim.id, { request, ended });
  return ended;
}

/** The outcome of one that is on its way. */
export const whenOutcomeKnown = async (claimId: string): Promise<void> => sendings.get(claimId)?.ended;

/**
 * After each start. The process that was sending may have ended. Should the claim have arrived all the same, the insurer
 * recognises it when it's sent again.
 */
export function failInterruptedUploads(): void {
  for (const { id: claimId, outcome } of getSavedClaims(store.getState())) {
    if (sendings.has(claimId)) continue;
    if (outcome === "pending") store.dispatch(actions.fetchEBClaimSubmitFailure({ claimId }));
    if (outcome === "sent") removePhotos(claimId);
  }
}

/**
 * The customer leaves, and what is on its way has only so many ms left. Gives what he hasn't read yet: "failed" if that
 * holds for any of his claims.
 */
export async function abortUploads(patience: number): Promise<UnsentClaim["outcome"]> {
  const ids = getSentClaims(store.getState()).map(({ id }) => id);
  await Promise.race([Promise.allSettled(ids.map(whenOutcomeKnown)), delay(patience)]);
  // What he is told holds from now on.
  for (const id of ids) sendings.get(id)?.request.abort();
  const unread = getSentClaims(store.getState()).filter(({ id }) => ids.includes(id));
  if (unread.some(({ outcome }) => outcome !== "sent")) return "failed";
  return unread[0]?.outcome;
}

/** For tests: as in a new process. */
export const resetUploads = (): void => sendings.clear();
