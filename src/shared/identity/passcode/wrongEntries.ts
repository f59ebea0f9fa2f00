// Limits the number of wrong PINs. Closing the app in between doesn't reset the count.
import type { RootState } from "@/framework/state";
import { persistor, store } from "@/framework/store/storeIndex";
import { getLocalAuthMaxPasscodeFailedCount } from "@/net/auth/loginConfigSelectors";
import { localAuthPasscodeFailure } from "../actions/authActions";
import { getLocalAuth } from "../selectors";

const DEFAULT_LIMIT = 5;

function limit(state: RootState): number {
  const configured = Number(getLocalAuthMaxPasscodeFailedCount(state));
  return configured >= 1 ? configured : DEFAULT_LIMIT;
}

export const isLimitReached = (state: RootState): boolean => (getLocalAuth(state).failedCount ?? 0) >= limit(state);

/**
 * Saves a wrong entry. Wait for it before you show that the PIN was wrong, or sign the customer out: they could close
 * the app meanwhile, and get another try.
 */
export async function saveWrongEntry(): Promise<void> {
  store.dispatch(localAuthPasscodeFailure());
  await persistor()?.flush();
}
