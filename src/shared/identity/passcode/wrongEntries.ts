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
 * Resolves when the wrong entry is saved. Don't tell the customer earlier that the PIN was wrong: they could close the
 * app and get another try. Saves the last allowed entry, too, since the sign-out after it takes time.
 */
export async function saveWrongEntry(): Promise<void> {
  store.dispatch(localAuthPasscodeFailure());
  await persistor()?.flush();
}
