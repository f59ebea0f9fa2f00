// The system's root saga. It handles all of the system's actions, apart from those for speech bubbles. Each start of
// the app runs a new one.
import { fork, takeLatest } from "typed-redux-saga";
import { guarded } from "@/src/utils/guarded";
import { showOrHideFullScreenLoadingOverlay } from "./overlays";
import { latestHandlers, watcherSagas } from "./watchers";

export function* appSaga() {
  for (const [trigger, handler] of latestHandlers) yield* takeLatest(trigger, guarded(handler));
  for (const loop of watcherSagas) yield* fork(loop);
  // Updates the loading overlay once, because the last root saga may have ended before it could do that.
  yield* fork(guarded(showOrHideFullScreenLoadingOverlay), { type: "a new start" });
}
