// The one way out for a customer, whoever starts it: features get time for their own farewells, and then his data go.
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
import { endReset } from "../resetSwitch";

const MAX_WAIT_MS = 5000;

/**
 * What comes before the customer's data go. It's written down when it begins, and the next start finishes what the end
 * of the app cuts short.
 */
export function* prepareSignOut() {
  yield* put({ type: PRE_SIGN_OUT_START });
  const writeDown = async () => persistor()?.flush();
  try {
    yield* race([all([call(writeDown), call(runSignOutHooks)]), delay(MAX_WAIT_MS)]);
    // What outlives a sign-out, such as whose steps the phone counts, goes with a reset.
    if (yield* call(endReset)) yield* put({ type: CLEAR_PERSISTED_DATA });
  } catch (error) {
    logFailure("The farewells failed", error, SIGN_OUT_START);
  }
}

/**
 * Whoever holds the phone can't go on there meanwhile, and no page keeps anything more. What tells the customer why he is
 * signed out comes up after that, and stays.
 */
function closeCustomersScreens(): void {
  dismissAllOverlays();
  closeSystemMessageOverlay();
  dismissQuestions();
  closeDocuments();
  screenRegistry.setBottomTabScreens([]);
  setSimpleRoot(DEFAULT_SCREEN_NAME);
}

/** One at a time: who signs out twice is out after the first. */
export function* signOut() {
  for (;;) {
    yield* take(SIGN_OUT_START);
    yield* call(closeCustomersScreens);
    yield* prepareSignOut();
    yield* put({ type: PRE_SIGN_OUT_COMPLETED });
    // Somebody else may sign in next. The state forgets its own.
    processState.linkSetAside = null;
    yield* put({ type: SIGN_OUT });
    yield* put({ type: SIGN_OUT_COMPLETED });
  }
}
