// The way out: features get time for their own farewells, then the customer's data go and the app starts again.
import { all, call, delay, put, race, take, takeMaybe } from "typed-redux-saga";
import {
  PRE_SIGN_OUT_COMPLETED,
  PRE_SIGN_OUT_START,
  SIGN_OUT,
  SIGN_OUT_COMPLETED,
  SIGN_OUT_START,
} from "@/framework/actionTypes";
import { sayFarewells } from "@/framework/loadModules";
import { screenRegistry, signOutRegistry } from "@/framework/registries";
import { logFailure } from "../logFailure";

const LONGEST_WAIT = 5000;

/** Some of the loaded features tell by an action that they are done. */
function* waitForAction() {
  if (signOutRegistry.isEmpty()) return;
  // A restart ends the wait, and must not end the sign-out: the customer would still be signed in afterwards.
  yield* takeMaybe([...signOutRegistry.getActions()]);
}

function* waitForFeatures() {
  yield* race([all([waitForAction(), call(sayFarewells)]), delay(LONGEST_WAIT)]);
  // By the next turn the restart has workflows again that hear the rest.
  yield* delay(0);
}

/** One at a time: who signs out twice is out after the first. */
export function* signOut() {
  for (;;) {
    yield* take(SIGN_OUT_START);
    try {
      yield* put({ type: PRE_SIGN_OUT_START });
      yield* waitForFeatures();
    } catch (error) {
      logFailure("The farewells failed", error, SIGN_OUT_START);
    }
    screenRegistry.setBottomTabScreens([]);
    yield* put({ type: PRE_SIGN_OUT_COMPLETED });
    yield* put({ type: SIGN_OUT });
    yield* put({ type: SIGN_OUT_COMPLETED });
  }
}
