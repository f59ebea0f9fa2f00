// The system's root workflow: it drives the app from its first action on. Each start of the app runs a new one.
import { call, fork, takeLatest } from "typed-redux-saga";
import { logger } from "@/framework/system/logger";
import { type Handler, latest, loops } from "./watchers";

/** A handler that fails ends alone: a sign-out or a sign-in may be under way beside it. */
const guarded = (handler: Handler): Handler =>
  function* (action) {
    try {
      yield* call(handler, action);
    } catch (error) {
      logger.error(`${action.type} failed: ${error instanceof Error ? error.message : error}`);
      if (__DEV__) console.warn(error);
    }
  };

export function* appSaga() {
  for (const [trigger, handler] of latest) yield* takeLatest(trigger, guarded(handler));
  for (const loop of loops) yield* fork(loop);
}
