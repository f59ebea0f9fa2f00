// Signs the customer out, whatever has started it. Features get time for their `onSignOut`, then the customer's data is
// deleted.
import { all, call, delay, put, race, take } from "typed-redux-saga";
import {
  CLEAR_PERSISTED_DATA,
  PRE_SIGN_OUT_COMPLETED,
  PRE_SIGN_OUT_START,
  SIGN_OUT,
  SIGN_OUT_COMPLETED,
  SIGN_OUT_START,
} from "@/framework/actionTypes";
import { runSignOutHooks } from "@/framework/loadModules";
import { dismissAllOverlays, setSimpleRoot } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { persistor } from "@/framework/store/storeIndex";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { dismissQuestions } from "@/platform/dialogs/questions";
import { closeDocuments } from "@/platform/media/documentViewer";
import { closeSystemMessageOverlay } from "@/src/shared/messages/systemMessage";
import { logFailure } from "../logFailure";
import { processState } from "../processState";
import { completeReset } from "../resetSwitch";

const MAX_WAIT_MS = 5000;

/**
 * Runs before the customer's data is deleted. Calls the features' `onSignOut`, and meanwhile saves that the sign-out
 * has begun. If the app is killed, the next start completes it.
 */
export function* prepareSignOut() {
  yield* put({ type: PRE_SIGN_OUT_START });
  const save = async () => persistor()?.flush();
  try {
    yield* race([all([call(save), call(runSignOutHooks)]), delay(MAX_WAIT_MS)]);
    // A reset also deletes what survives a sign-out, such as the record of whose steps the phone counts.
    if (yield* call(completeReset)) yield* put({ type: CLEAR_PERSISTED_DATA });
  } catch (error) {
    logFailure("The sign-out hooks failed", error, SIGN_OUT_START);
  }
}

/**
 * Closes the customer's screens, so that nobody can continue there and no page stores anything more. An alert that
 * explains the sign-out opens later, and stays.
 */
function closeCustomersScreens(): void {
  dismissAllOverlays();
  closeSystemMessageOverlay();
  dismissQuestions();
  closeDocuments();
  screenRegistry.setBottomTabScreens([]);
  setSimpleRoot(DEFAULT_SCREEN_NAME);
}

/** Handles one sign-out at a time. A second request meanwhile is ignored. */
export function* signOut() {
  for (;;) {
    yield* take(SIGN_OUT_START);
    yield* call(closeCustomersScreens);
    yield* prepareSignOut();
    yield* put({ type: PRE_SIGN_OUT_COMPLETED });
    // Another customer may sign in next. The store resets itself, but `processState` doesn't.
    processState.postponedLink = null;
    yield* put({ type: SIGN_OUT });
    yield* put({ type: SIGN_OUT_COMPLETED });
  }
}
