import { startWait } from "@/framework/navigation/waits";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { onceInFront } from "@/platform/device/onceInFront";
import { getJovId } from "./auth/authSelectors";

/** Returns the id of the signed-in customer, or an empty value while the app is locked. */
const customerOf = (state: RootState) => getIsUnlocked(state) && getJovId(state);

/** Thrown if the customer has signed out, locked the app, opened another page, or cancelled the wait. */
export class CancelledError extends Error {}

/**
 * Rejects if the app was locked or the customer signed out during the work. Somebody else may be holding the phone
 * then, and must see neither the result nor an error message.
 */
export function stillUnlocked<T>(work: Promise<T>): Promise<T> {
  const before = customerOf(store.getState());
  return work.finally(() => {
    if (customerOf(store.getState()) !== before) throw new CancelledError("The customer has gone");
  });
}

/** Waits until the app is in front. Phones never show what opens during a call or behind another app. */
const inFront = <T>(result: T): Promise<T> => new Promise((resolve) => onceInFront(() => resolve(result)));

/**
 * Like `stillUnlocked`, for results that open by themselves, such as documents. The customer sees a spinner and can
 * cancel. Rejects at once if they cancel or open another page. Waits with the result while another app is in front.
 */
export async function stillOnPage<T>(work: Promise<T>): Promise<T> {
  const wait = startWait();
  const cancellation = wait.left.then(() => {
    throw new CancelledError("The customer has cancelled the wait or left the page");
  });
  try {
    return await stillUnlocked(Promise.race([work.then(inFront), cancellation]));
  } finally {
    wait.end();
  }
}
