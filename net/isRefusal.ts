import type { AcceptFailure } from "./duVirFetchWithToken";

/** Returns true for 4xx, apart from 408 and 429. A retry would fail again. */
export const isRefusal: AcceptFailure = (_failure, reply) =>
  reply !== undefined && reply.status >= 400 && reply.status < 500 && reply.status !== 408 && reply.status !== 429;
