import { delay } from "es-toolkit/promise/delay";
import { getRetryDelayByChance } from "./requestSettings";

type IsFinal = (failure: unknown) => boolean | Promise<boolean>;

/** Tries until it works, the failure is final or no chance is left, with growing pauses between. */
export async function withRetries<T>(
  chances: number,
  attempt: (chances: number) => Promise<T>,
  isFinal: IsFinal = () => false,
): Promise<T> {
  try {
    return await attempt(chances);
  } catch (failure) {
    if (chances <= 0 || (await isFinal(failure))) throw failure;
  }
  await delay(getRetryDelayByChance(chances - 1));
  return withRetries(chances - 1, attempt, isFinal);
}
