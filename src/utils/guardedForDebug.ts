import type { Logger } from "@/framework/log/getLogger";
import type { Action } from "@/framework/state";
import { serializeError } from "@/net/serializeError";
import type { Handler } from "./guarded";

/**
 * For analytics and other work that customers don't notice. An error ends only this handler, and appears only in the
 * debug log.
 */
export const guardedForDebug = (logger: Logger, what: string, handler: Handler): Handler =>
  function* (action: Action) {
    try {
      yield* handler(action);
    } catch (error) {
      logger.debug(`${what} - error | ${JSON.stringify(serializeError(error))}`);
    }
  };
