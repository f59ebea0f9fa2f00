import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { idleTime, restartIdleTime, timeSinceTouch } from "@/framework/system/idleTime";
import { DEFAULT_IDLE_SECONDS } from "@/framework/wrappers/withTimeout";
import { getTimeoutInSeconds } from "@/net/auth/loginConfigSelectors";

/** Returns true if the customer has left the app alone for so long that it must lock. */
export const isIdleTimeOver = (state: RootState): boolean =>
  idleTime() > (getTimeoutInSeconds(state) || DEFAULT_IDLE_SECONDS) * 1000;

/**
 * The limit for each occupation, in ms since the last touch. Without one, a page that reports typing could keep the app
 * unlocked.
 */
const MAX_MS = { watching: 60 * 60_000, writing: 30 * 60_000, reading: 15 * 60_000 };

/**
 * Call it repeatedly while the customer watches, types or reads without touching the app. Does nothing after the limits
 * in `MAX_MS`, or if the app should have locked already: then the phone has slept meanwhile, and somebody else may have
 * woken it.
 */
export function postponeLock(occupation: keyof typeof MAX_MS): void {
  if (timeSinceTouch() < MAX_MS[occupation] && !isIdleTimeOver(store.getState())) restartIdleTime();
}
