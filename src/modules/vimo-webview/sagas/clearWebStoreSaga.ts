// Pages forget the customer when he signs out, and whenever the app starts anew.
import { takeLatest } from "typed-redux-saga";
import { APP_START, BUILD_NUMBER_CHANGED, PRE_SIGN_OUT_START } from "@/framework/actionTypes";
import { clearCookies } from "@/platform/cookies";

/** Nobody waits for it. */
function clearWebStore(): void {
  clearCookies();
}

export function* clearWebStoreSaga() {
  yield* takeLatest(PRE_SIGN_OUT_START, clearWebStore);
  yield* takeLatest(BUILD_NUMBER_CHANGED, clearWebStore);
  yield* takeLatest(APP_START, clearWebStore);
}
