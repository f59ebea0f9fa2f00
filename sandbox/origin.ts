import type { Context } from "hono";

/**
 * Returns the request's own scheme, host and port. Use it for all addresses in replies, so that the sandbox can run
 * anywhere.
 */
export const origin = (c: Context): string => new URL(c.req.url).origin;
