// Pages forget the customer whenever the app starts anew, and not only when he signs out.
import { takeLatest } from "typed-redux-saga";
import { APP_START, BUILD_NUMBER_CHANGED } from "@/framework/actionTypes";
import { clearWebStore } from "../farewell";

export function* clearWebStoreSaga() {
  yield* takeLatest(BUILD_NUMBER_CHANGED, clearWebStore);
  yield* takeLatest(APP_START, clearWebStore);
}
