import { withTimeout } from "es-toolkit/promise/withTimeout";

export const MAX_WAIT_MS = 10_000;

/** For what the tracker asks its platform, which may never answer. */
export const withTrackerTimeout = <T>(ask: () => Promise<T>): Promise<T> => withTimeout(ask, MAX_WAIT_MS);
