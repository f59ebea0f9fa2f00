// Reads the time limit and the retries of requests from the system's settings.
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";

/** The number of retries after the first attempt. A configured 0 also means the default. */
export const getRetryCount = (state: RootState): number => state.system?.config?.fetchRetryCount || 10;

/** The pauses before each retry, in seconds. The last entry also counts for all further retries. */
function getRetryDelay(state: RootState): readonly number[] {
  const delays: unknown = state.system?.config?.fetchRetryDelay;
  return Array.isArray(delays) && delays.length > 0 ? delays : [1, 3, 5, 7];
}

/** In seconds. */
export const getConnectionTimeout = (state: RootState): number => state.system?.config?.fetchConnectionTimeout || 30;

/** Returns the pause before a retry, in ms. `retriesLeft` is the number of retries that remain after it. */
export function getRetryDelayByChance(retriesLeft: number): number {
  const delays = getRetryDelay(store.getState());
  const retry = Math.max(1, getRetryCount(store.getState()) - retriesLeft);
  return 1000 * (delays[Math.min(retry, delays.length) - 1] ?? 0);
}
