import { withTimeout } from "es-toolkit/promise/withTimeout";

export const LONGEST_WAIT = 10_000;

/** For what the tracker asks its platform, which may never answer. */
export const answerInTime = <T>(ask: () => Promise<T>): Promise<T> => withTimeout(ask, LONGEST_WAIT);
