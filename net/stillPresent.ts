import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { rememberPlace } from "@/platform/navigation/place";
import { getJovId } from "./auth/authSelectors";

/** Nobody while the app is locked, and before the sign-in. */
const customer = (state: RootState) => getIsUnlocked(state) && getJovId(state);

/**
 * For what takes a while and then shows itself, such as a document. Rejects when the app has been locked meanwhile, or
 * the customer has signed out: whoever holds the phone now mustn't see it. `isAwaited` tells whether he is still where
 * he asked for it; elsewhere it would only get in his way.
 */
export async function stillPresent<T>(work: Promise<T>, isAwaited = () => true): Promise<T> {
  const before = customer(store.getState());
  const result = await work;
  if (customer(store.getState()) !== before) throw new Error("The customer has gone");
  if (!isAwaited()) throw new Error("Nobody waits for it any more");
  return result;
}

/**
 * The same for what opens by itself when it's there, such as a partner's page: rejects as well when the customer has
 * gone on to another page of the app.
 */
export async function stillHere<T>(work: Promise<T>): Promise<T> {
  const isHere = rememberPlace();
  return stillPresent(work, isHere);
}
