import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { extendAccess, idleTime, untouchedTime } from "@/framework/system/idleTime";
import { DEFAULT_SECONDS } from "@/framework/wrappers/withTimeout";
import { getTimeoutInSeconds } from "@/net/auth/loginConfigSelectors";

/** The customer has left the app alone for too long. */
export const isTimeOver = (state: RootState): boolean =>
  idleTime() > (getTimeoutInSeconds(state) || DEFAULT_SECONDS) * 1000;

/** In ms without a touch. Nobody watches for longer, and any page could say that somebody writes in it. */
const LONGEST = { watching: 60 * 60_000, writing: 30 * 60_000, reading: 15 * 60_000 };

/**
 * For each moment in which the customer watches, writes or reads, and touches nothing of the app's. When his time is over all
 * the same, the phone has slept meanwhile, and anybody may have woken it.
 */
export function postponeLock(occupation: keyof typeof LONGEST): void {
  if (untouchedTime() < LONGEST[occupation] && !isTimeOver(store.getState())) extendAccess();
}
