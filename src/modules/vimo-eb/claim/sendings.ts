// The claims that were sent, each with what has become of it. For the next process the claims themselves keep what their
// customer hasn't read yet.
import { isEqual } from "es-toolkit/predicate/isEqual";
import { delay } from "es-toolkit/promise/delay";
import { persistor, store } from "@/framework/store/storeIndex";
import { getJovId } from "@/net/auth/authSelectors";
import { plainFailure } from "@/net/plainFailure";
import { withExtraTime } from "@/platform/extraTime";
import { isOpenScreen } from "@/platform/navigation/navigation";
import { uuidV1 } from "@/platform/uuid";
import type { ClaimedPolicy, ClaimState, EBClaimForm, UnsentClaim } from "@/src/shared/policies/group/claimTypes";
import { getSavedClaims } from "@/src/shared/policies/group/selectors";
import * as actions from "../actions/claimActions";
import { logger } from "../log";
import { submitClaim } from "../services/submitClaim";
import { removePhotos } from "./photoFiles";

type Outcome = "sent" | "failed";

export interface Sending {
  claimId: string;
  /** Whose claim it is. */
  customer: string;
  policy: ClaimedPolicy;
  /** Missing while the claim is on its way. */
  outcome?: Outcome;
  /** Ends the request. */
  request: AbortController;
  /** Kept when the outcome is there. */
  ended: Promise<void>;
  /** The last page that told the outcome. */
  page?: string;
  /** The customer knows it. */
  isRead?: boolean;
}

/** By the claim's id. */
const sendings = new Map<string, Sending>();

function keepSending({ id: claimId, customer, policy }: UnsentClaim, outcome?: Outcome): Sending {
  const request = new AbortController();
  const sending: Sending = { claimId, customer, policy, outcome, request, ended: Promise.resolve() };
  sendings.set(claimId, sending);
  return sending;
}

/** As it's saved: without what is undefined. */
const plain = (form: EBClaimForm): unknown => JSON.parse(JSON.stringify(form));

/** The same one for the same claim: maybe it arrived, and only the answer didn't. */
const messageIdFor = ({ form, lastSent }: ClaimState): string =>
  lastSent && isEqual(plain(lastSent.form), plain(form)) ? lastSent.messageId : uuidV1();

async function submit(claim: ClaimState, request: AbortController): Promise<Outcome> {
  const messageId = messageIdFor(claim);
  store.dispatch(actions.fetchEBClaimSubmitStarted({ claimId: claim.id, messageId }));
  await persistor()?.flush();
  try {
    await submitClaim(claim, messageId, request);
    return "sent";
  } catch (failure) {
    logger.error(`Submit claim - error, e: ${JSON.stringify(plainFailure(failure))}`);
    return "failed";
  }
}

async function finish(sending: Sending, claim: ClaimState): Promise<void> {
  const { claimId } = sending;
  sending.outcome = await submit(claim, sending.request);
  if (sending.outcome === "failed") {
    store.dispatch(actions.fetchEBClaimSubmitFailure({ claimId }));
    return;
  }
  store.dispatch(actions.fetchEBClaimSubmitSuccess({ claimId }));
  // An app that ended before would offer the claim again. With other photos it would be another one to the insurer.
  await persistor()?.flush();
  removePhotos(claimId);
}

/** One that is on its way, or has arrived, isn't sent again. */
export function startSending(claim: ClaimState): Sending {
  const last = sendings.get(claim.id);
  if (last && last.outcome !== "failed") return last;
  const sending = keepSending(claim);
  // Until the outcome is saved: an app that was ended before would take the claim for lost.
  sending.ended = withExtraTime(() => finish(sending, claim));
  return sending;
}

/**
 * After each start. The process that was sending may have ended. Should the claim have arrived all the same, the insurer
 * recognises it when it's sent again. Where the process lives on, it knows better.
 */
export function restoreSendings(): void {
  for (const claim of getSavedClaims(store.getState())) {
    if (!claim.outcome || sendings.has(claim.id)) continue;
    const isSent = claim.outcome === "sent";
    keepSending(claim, isSent ? "sent" : "failed");
    if (isSent) removePhotos(claim.id);
  }
}

/** The page that says how the claim has ended is open, maybe below others or in another tab. */
export const isTold = ({ page }: Sending): boolean => page !== undefined && isOpenScreen(page);

/** Of the customer who is signed in now. */
export const findSending = (isMeant: (sending: Sending) => boolean): Sending | undefined =>
  [...sendings.values()].find((sending) => sending.customer === getJovId(store.getState()) && isMeant(sending));

/** Nobody needs to tell the customer any more what has become of his claim. */
export function readOutcome(claimId: string): void {
  const sending = sendings.get(claimId);
  if (sending) sending.isRead = true;
  store.dispatch(actions.readEBClaimOutcome({ claimId }));
}

/**
 * The customer leaves, and what is on its way has only so many ms left. Gives what he hasn't read yet: "failed" if that
 * holds for any of his claims.
 */
export async function endSendings(patience: number): Promise<Outcome | undefined> {
  restoreSendings();
  const customer = getJovId(store.getState());
  const unread = [...sendings.values()].filter((sending) => sending.customer === customer && !sending.isRead);
  sendings.clear();
  await Promise.race([Promise.allSettled(unread.map(({ ended }) => ended)), delay(patience)]);
  // What he is told holds from now on.
  for (const { request } of unread) request.abort();
  if (unread.some(({ outcome }) => outcome !== "sent")) return "failed";
  return unread.length > 0 ? "sent" : undefined;
}

/** For tests: as in a new process. */
export const forgetSendings = (): void => sendings.clear();
