import { logger } from "@/framework/system/logger";
import { serializeError } from "@/net/serializeError";

/** Says what went wrong, without the parts of a failure that may hold secrets. */
export function logFailure(what: string, failure: unknown, processName?: string): void {
  logger.error(`${what}: ${JSON.stringify(serializeError(failure))}`, processName);
}
