import { put } from "typed-redux-saga";
import { CLEAN_POST_LOGIN_CONFIG_FROM_STATE, PASSCODE_NOT_PASS } from "@/framework/actionTypes";

/** Whoever holds the phone after a launch or a restart has to show again who he is. */
export function* lockApp() {
  yield* put({ type: PASSCODE_NOT_PASS });
  yield* put({ type: CLEAN_POST_LOGIN_CONFIG_FROM_STATE });
}
