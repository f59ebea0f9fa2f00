import { put, takeLatest } from "typed-redux-saga";
import { openUnavailableOverlay } from "@/src/modules/main/actions/requests";
import { whilePresent } from "@/src/utils/guarded";
import { deepLinkToPolicyList, deepLinkToSeeAll } from "../actions/deepLinkActions";

/** Neither list is there yet. */
function* showUnavailable() {
  yield* put(openUnavailableOverlay());
}

export function* deepLinkSaga() {
  yield* takeLatest([deepLinkToPolicyList, deepLinkToSeeAll], whilePresent(showUnavailable));
}
