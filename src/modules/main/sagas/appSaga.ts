// The system's root workflow: it drives the app from its first action on. Each start of the app runs a new one.
import { fork, takeLatest } from "typed-redux-saga";
import { guarded } from "@/src/utils/guarded";
import { showOrHideFullScreenLoadingOverlay } from "./overlays";
import { latest, loops } from "./watchers";

export function* appSaga() {
  for (const [trigger, handler] of latest) yield* takeLatest(trigger, guarded(handler));
  for (const loop of loops) yield* fork(loop);
  // The last instance may have ended between a road's end and its overlay's.
  yield* fork(guarded(showOrHideFullScreenLoadingOverlay), { type: "a new start" });
}
