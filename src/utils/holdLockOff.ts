import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { idleTime, renewLastAccess } from "@/framework/system/idleTime";
import { getTimeoutProps } from "@/framework/wrappers/withTimeout";

/** The customer has left the app alone for too long. */
export const isTimeOver = (state: RootState): boolean => idleTime() > getTimeoutProps(state).timeoutInSeconds * 1000;

/**
 * For each second in which the customer waits or watches, and touches nothing. When his time is over all the same, the
 * phone has slept meanwhile, and anybody may have woken it.
 */
export function holdLockOff(): void {
  if (!isTimeOver(store.getState())) renewLastAccess();
}
