import type { JudgeFailure } from "./duVirFetchWithToken";

/** The service has looked at the customer and refused him. Asking again would only keep him waiting. */
export const isRefusal: JudgeFailure = (_failure, reply) =>
  reply !== undefined && reply.status >= 400 && reply.status < 500 && reply.status !== 408 && reply.status !== 429;
