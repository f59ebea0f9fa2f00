import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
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
