import { delay } from "es-toolkit/promise/delay";
import { getRetryDelayByChance } from "./requestSettings";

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
  for (let left = retries; ; left -= 1) {
    try {
      return await attempt(left);
    } catch (failure) {
      const pause = getRetryDelayByChance(left - 1);
      const isTooLate = Date.now() - start + pause > within;
      if (left <= 0 || isTooLate || (await isFinal(failure))) throw failure;
      await delay(pause);
    }
  }
}
