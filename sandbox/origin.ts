import type { Context } from "hono";

/** The request's own scheme, host and port. Addresses in replies start with it, so the sandbox can run anywhere. */
export const origin = (c: Context): string => new URL(c.req.url).origin;
