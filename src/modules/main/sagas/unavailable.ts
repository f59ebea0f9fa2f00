import { put } from "typed-redux-saga";
import { openUnavailableOverlay } from "@/framework/system/requests";

/** Where the customer can't be led. */
export function* showUnavailable() {
  yield* put(openUnavailableOverlay());
}
