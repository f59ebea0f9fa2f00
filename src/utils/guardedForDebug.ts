import type { Logger } from "@/framework/log/getLogger";
import type { Action } from "@/framework/state";
import { serializeError } from "@/net/serializeError";
import type { Handler } from "./guarded";

/** For reports and the like, which nobody misses: a handler that fails ends alone, and only a debug log tells. */
export const guardedForDebug = (logger: Logger, what: string, handler: Handler): Handler =>
  function* (action: Action) {
    try {
      yield* handler(action);
    } catch (error) {
      logger.debug(`${what} - error | ${JSON.stringify(serializeError(error))}`);
    }
  };
