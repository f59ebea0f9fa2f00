// How long requests wait and how often they try, from the system's settings.
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";

/** Retries after the first attempt. A configured 0 means the default, too. */
export const getRetryCount = (state: RootState): number => state.system?.config?.fetchRetryCount || 10;

/** Seconds before each retry; the last entry holds for all further ones. */
function getRetryDelay(state: RootState): readonly number[] {
  const delays: unknown = state.system?.config?.fetchRetryDelay;
  return Array.isArray(delays) && delays.length > 0 ? delays : [1, 3, 5, 7];
}

/** Seconds. */
export const getConnectionTimeout = (state: RootState): number => state.system?.config?.fetchConnectionTimeout || 30;

/** Milliseconds before a retry, told by the number of retries that are left after it. */
export function getRetryDelayByChance(chancesLeft: number): number {
  const delays = getRetryDelay(store.getState());
  const retry = Math.max(1, getRetryCount(store.getState()) - chancesLeft);
  return 1000 * (delays[Math.min(retry, delays.length) - 1] ?? 0);
}
