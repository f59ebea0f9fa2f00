import { withTimeout } from "es-toolkit/promise/withTimeout";

export const MAX_WAIT_MS = 10_000;

/** Rejects after `MAX_WAIT_MS`. Use it for calls to the tracker's platform, which may never respond. */
export const withTrackerTimeout = <T>(request: () => Promise<T>): Promise<T> => withTimeout(request, MAX_WAIT_MS);
