import { delay } from "es-toolkit/promise/delay";
import { getRetryDelayByChance } from "./requestSettings";

type IsFinal = (failure: unknown) => boolean | Promise<boolean>;

/** In ms. Who waits for something before a covered screen is told after this time, so nothing new is begun for him. */
export const MAX_WAIT_MS = 15_000;

/**
 * Tries until it works, the failure is final or no chance is left, with growing pauses between. `within`: ms after
 * which no further attempt begins.
 */
export async function withRetries<T>(
  chances: number,
  attempt: (chances: number) => Promise<T>,
  isFinal: IsFinal = () => false,
  within = Number.POSITIVE_INFINITY,
): Promise<T> {
  const start = Date.now();
  for (let left = chances; ; left -= 1) {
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
