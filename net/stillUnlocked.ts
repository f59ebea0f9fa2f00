import { startWait } from "@/framework/navigation/waits";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { onceInFront } from "@/platform/device/onceInFront";
import { getJovId } from "./auth/authSelectors";

/** Nobody while the app is locked, and before the sign-in. */
const customer = (state: RootState) => getIsUnlocked(state) && getJovId(state);

/** The customer has gone, has gone on to another page, or has given up what he waited for. */
export class CancelledError extends Error {}

/**
 * For what takes a while and belongs to the customer. Rejects when the app has been locked meanwhile, or he has signed
 * out: whoever holds the phone now mustn't see it, nor read that it has failed.
 */
export function stillUnlocked<T>(work: Promise<T>): Promise<T> {
  const before = customer(store.getState());
  return work.finally(() => {
    if (customer(store.getState()) !== before) throw new CancelledError("The customer has gone");
  });
}

/** A phone never shows what opens while a call or another app is in front. */
const inFront = <T>(result: T): Promise<T> => new Promise((resolve) => onceInFront(() => resolve(result)));

/**
 * The same for what opens by itself when it's there and he looks, such as a document. Meanwhile the customer sees that
 * something is under way. Rejects at once when he goes on to another page of the app, or gives it up.
 */
export async function stillOnPage<T>(work: Promise<T>): Promise<T> {
  const wait = startWait();
  const departure = wait.left.then(() => {
    throw new CancelledError("Nobody waits for it any more");
  });
  try {
    return await stillUnlocked(Promise.race([work.then(inFront), departure]));
  } finally {
    wait.end();
  }
}
