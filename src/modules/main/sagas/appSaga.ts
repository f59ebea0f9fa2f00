// The system's root workflow: it drives the app from its first action on. Each start of the app runs a new one.
import { call, fork, takeLatest } from "typed-redux-saga";
import { logFailure } from "../logFailure";
import { showOrHideFullScreenLoadingOverlay } from "./overlays";
import { type Handler, latest, loops } from "./watchers";

/** A handler that fails ends alone: a sign-out or a sign-in may be under way beside it. */
const guarded = (handler: Handler): Handler =>
  function* (action) {
    try {
      yield* call(handler, action);
    } catch (error) {
      logFailure(`${action.type} failed`, error);
      if (__DEV__) console.warn(error);
    }
  };

export function* appSaga() {
  for (const [trigger, handler] of latest) yield* takeLatest(trigger, guarded(handler));
  for (const loop of loops) yield* fork(loop);
  // The last instance may have ended between a road's end and its overlay's.
  yield* fork(guarded(showOrHideFullScreenLoadingOverlay), { type: "a new start" });
}
