import { put } from "typed-redux-saga";
import { openUnavailableOverlay } from "@/framework/system/requests";

/** Tells the customer that the app can't open what they want. */
export function* showUnavailable() {
  yield* put(openUnavailableOverlay());
}
