// Whoever guesses passcodes gets a few tries, however often he closes the app in between.
import type { RootState } from "@/framework/state";
import { persistor, store } from "@/framework/store/storeIndex";
import { getLocalAuthMaxPasscodeFailedCount } from "@/net/auth/loginConfigSelectors";
import { localAuthPasscodeFailure } from "../actions/authActions";
import { getLocalAuth } from "../selectors";

const USUAL_LIMIT = 5;

function limit(state: RootState): number {
  const configured = Number(getLocalAuthMaxPasscodeFailedCount(state));
  return configured >= 1 ? configured : USUAL_LIMIT;
}

export const isLimitReached = (state: RootState): boolean => (getLocalAuth(state).failedCount ?? 0) >= limit(state);

/**
 * Resolves once the entry is stored, and only then may the customer learn that it was wrong. The last one counts as
 * well: the sign-out that follows takes time, and whoever closes the app meanwhile would have another try.
 */
export async function countWrongEntry(): Promise<void> {
  store.dispatch(localAuthPasscodeFailure());
  await persistor()?.flush();
}
