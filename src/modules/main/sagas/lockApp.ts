import { put, select } from "typed-redux-saga";
import { CLEAN_POST_LOGIN_CONFIG_FROM_STATE, PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { AUTH_SIGN_OUT } from "@/src/modules/vimo-login/actions/authActions";
import { getIsPasscodeMissing } from "@/src/modules/vimo-login/selectors";

/** Whoever holds the phone after a launch or a restart has to show again who he is. */
export function* lockApp() {
  yield* put({ type: PASSCODE_NOT_PASS });
  yield* put({ type: CLEAN_POST_LOGIN_CONFIG_FROM_STATE });
}

/** A sign-in that the last launch left without its passcode: anybody could set one now, and be in. */
export function* dropUnfinishedSignIn() {
  if (yield* select(getIsPasscodeMissing)) yield* put({ type: AUTH_SIGN_OUT });
}
