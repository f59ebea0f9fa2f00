// The claims that were sent, each with what has become of it. They lie outside the store: who signs out meanwhile is told
// at his next sign-in. For the next process the claims themselves keep what their customer hasn't read yet.
import { isEqual } from "es-toolkit/predicate/isEqual";
import { persistor, store } from "@/framework/store/storeIndex";
import { getJovId } from "@/net/auth/authSelectors";
import { plainFailure } from "@/net/plainFailure";
import { isOpenScreen } from "@/platform/navigation/navigation";
import { uuidV1 } from "@/platform/uuid";
import type { ClaimedPolicy, ClaimState, EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { getSavedClaims } from "@/src/shared/policies/group/selectors";
import * as actions from "../actions/claimActions";
import { logger } from "../log";
import { removePhotos } from "../photoFiles";
import { submitClaim } from "../services/submitClaim";

type Outcome = "sent" | "failed";

export interface Sending {
  claimId: string;
  /** Whose claim it is. */
  customer: string;
  policy: ClaimedPolicy;
  /** Missing while the claim is on its way. */
  outcome?: Outcome;
  /** Kept when the outcome is there. */
  ended: Promise<void>;
  /** The last page that told the outcome. */
  page?: string;
  /** The customer knows it. */
  isRead?: boolean;
}

/** By the claim's id. */
const sendings = new Map<string, Sending>();

/** As it's saved: without what is undefined. */
const plain = (form: EBClaimForm): unknown => JSON.parse(JSON.stringify(form));

/** The same one for the same claim: maybe it arrived, and only the answer didn't. */
const messageIdFor = ({ form, lastSent }: ClaimState): string =>
  lastSent && isEqual(plain(lastSent.form), plain(form)) ? lastSent.messageId : uuidV1();

async function submit(claim: ClaimState): Promise<Outcome> {
  const messageId = messageIdFor(claim);
  store.dispatch(actions.fetchEBClaimSubmitStarted({ claimId: claim.id, messageId }));
  await persistor()?.flush();
  try {
    await submitClaim(claim, messageId);
    return "sent";
  } catch (failure) {
    logger.error(`Submit claim - error, e: ${JSON.stringify(plainFailure(failure))}`);
    return "failed";
  }
}

async function finish(sending: Sending, claim: ClaimState): Promise<void> {
  const { claimId } = sending;
  sending.outcome = await submit(claim);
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
  const { id: claimId, customer, policy } = claim;
  const last = sendings.get(claimId);
  if (last && last.outcome !== "failed") return last;
  const sending: Sending = { claimId, customer, policy, ended: Promise.resolve() };
  sendings.set(claimId, sending);
  sending.ended = finish(sending, claim);
  return sending;
}

/**
 * After each start. The process that was sending may have ended. Should the claim have arrived all the same, the insurer
 * recognises it when it's sent again. Where the process lives on, it knows better.
 */
export function restoreSendings(): void {
  for (const { id: claimId, customer, policy, outcome } of getSavedClaims(store.getState())) {
    if (!outcome || sendings.has(claimId)) continue;
    const isSent = outcome === "sent";
    sendings.set(claimId, {
      claimId,
      customer,
      policy,
      outcome: isSent ? "sent" : "failed",
      ended: Promise.resolve(),
    });
    if (isSent) removePhotos(claimId);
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

/** For tests: as in a new process. */
export const forgetSendings = (): void => sendings.clear();
