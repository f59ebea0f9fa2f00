// The claims that were sent since the app was opened, each with what has become of it. They lie outside the store: who
// signs out meanwhile is told at his next sign-in. Nothing of this is saved.
import { isEqual } from "es-toolkit/predicate/isEqual";
import { persistor, store } from "@/framework/store/storeIndex";
import { getJovId } from "@/net/auth/authSelectors";
import { plainFailure } from "@/net/plainFailure";
import { uuidV1 } from "@/platform/uuid";
import type { ClaimedPolicy, ClaimState, EBClaimForm } from "@/src/shared/policies/group/claimTypes";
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
}

/** By the claim's id, until the customer has been told. */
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
  // An app that ended now would offer the claim again.
  persistor()?.flush();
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

/** Of the customer who is signed in now: one on its way, or whose outcome he hasn't read. */
export const findSending = (isMeant: (sending: Sending) => boolean): Sending | undefined =>
  [...sendings.values()].find((sending) => sending.customer === getJovId(store.getState()) && isMeant(sending));

/** The customer has read what has become of his claim. */
export const forgetSending = (claimId: string): void => void sendings.delete(claimId);
