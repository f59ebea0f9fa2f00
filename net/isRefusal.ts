import type { JudgeFailure } from "./duVirFetchWithToken";

/** Returns true for 4xx, apart from 408 and 429. A retry would fail again. */
export const isRefusal: JudgeFailure = (_failure, reply) =>
  reply !== undefined && reply.status >= 400 && reply.status < 500 && reply.status !== 408 && reply.status !== 429;
