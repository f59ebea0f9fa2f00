import { logger } from "@/framework/system/logger";
import { serializeError } from "@/net/serializeError";

/** Logs an error without the fields that may hold secrets. */
export function logFailure(what: string, failure: unknown, processName?: string): void {
  logger.error(`${what}: ${JSON.stringify(serializeError(failure))}`, processName);
}
