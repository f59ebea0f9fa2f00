// Deletes the pages' cookies at each start and after an update of the app, so that no customer stays signed in there.
// The pages' other data stays until the sign-out.
import { takeLatest } from "typed-redux-saga";
import { APP_START, BUILD_NUMBER_CHANGED } from "@/framework/actionTypes";
import { clearCookies } from "@/platform/webView/allWebViews";

const clear = () => void clearCookies();

export function* clearWebStoreSaga() {
  yield* takeLatest(BUILD_NUMBER_CHANGED, clear);
  yield* takeLatest(APP_START, clear);
}
