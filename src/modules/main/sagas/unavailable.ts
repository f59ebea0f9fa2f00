import { put } from "typed-redux-saga";
import { openUnavailableOverlay } from "../actions/requests";

/** Where the customer can't be led. */
export function* showUnavailable() {
  yield* put(openUnavailableOverlay());
}
