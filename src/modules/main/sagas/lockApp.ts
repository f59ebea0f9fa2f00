import { put } from "typed-redux-saga";
import { CLEAN_POST_LOGIN_CONFIG_FROM_STATE, PASSCODE_NOT_PASS } from "@/framework/actionTypes";

/** Locks the app after a launch or a new start: somebody else may be holding the phone. */
export function* lockApp() {
  yield* put({ type: PASSCODE_NOT_PASS });
  yield* put({ type: CLEAN_POST_LOGIN_CONFIG_FROM_STATE });
}
