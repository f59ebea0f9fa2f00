import { delay } from "es-toolkit/promise/delay";
import { store } from "@/framework/store/storeIndex";
import { getRetryCount, getRetryDelayByChance } from "./requestSettings";

type IsFinal = (failure: unknown) => boolean | Promise<boolean>;

/**
 * The longest time for which a loading view covers a screen. After that, the customer sees an error message, so further
 * attempts would be useless.
 */
export const MAX_WAIT_MS = 15_000;

/**
 * Repeats `attempt`, with growing pauses, until it succeeds, its failure is final, or no retry is left. No attempt
 * begins later than `within` ms after the start.
 */
export async function withRetries<T>(
  retries: number,
  attempt: (retriesLeft: number) => Promise<T>,
  isFinal: IsFinal = () => false,
  within = Number.POSITIVE_INFINITY,
): Promise<T> {
  const start = Date.now();
  for (let retry = 1; ; retry += 1) {
    try {
      return await attempt(retries - retry + 1);
    } catch (failure) {
      // The first pause is always the shortest, even if the caller allows fewer retries than the settings.
      const pause = getRetryDelayByChance(getRetryCount(store.getState()) - retry);
      const isTooLate = Date.now() - start + pause > within;
      if (retry > retries || isTooLate || (await isFinal(failure))) throw failure;
      await delay(pause);
    }
  }
}
