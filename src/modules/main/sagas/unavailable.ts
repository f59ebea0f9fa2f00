import { put } from "typed-redux-saga";
import { openUnavailableOverlay } from "@/framework/system/requests";

/** Shows a message if the app can't open what the customer wants. */
export function* showUnavailable() {
  yield* put(openUnavailableOverlay());
}
