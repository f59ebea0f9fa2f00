// Pages forget whom they have signed in whenever the app starts anew. What else they keep stays until the sign-out.
import { takeLatest } from "typed-redux-saga";
import { APP_START, BUILD_NUMBER_CHANGED } from "@/framework/actionTypes";
import { clearCookies } from "@/platform/webView/webViews";

/** Nobody waits for it. */
const clear = () => void clearCookies();

export function* clearWebStoreSaga() {
  yield* takeLatest(BUILD_NUMBER_CHANGED, clear);
  yield* takeLatest(APP_START, clear);
}
