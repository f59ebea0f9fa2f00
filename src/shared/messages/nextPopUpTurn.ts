// Between two pop-ups of the home screen.
import { delay, select, take } from "typed-redux-saga";
import { NEXT_BANNER_TO_SHOW } from "@/framework/actionTypes";
import type { RootState } from "@/framework/state";
import { getIsPerformingDeeplinkToDeeplink, getPasscodeAuthorizing } from "@/framework/system/systemSelectors";
import { isAsking } from "@/platform/dialogs/questions";
import { currentTree } from "@/platform/navigation/navigation";

/** The last pop-up has to be gone before the next one comes. */
const REST_MS = 1000;

/**
 * The last pop-up may have led the customer on, or to a question, or a link has brought another one. After the PIN he is
 * on the home screen for a moment, and then on the page that asked for it.
 */
const isBusy = (state: RootState): boolean =>
  getIsPerformingDeeplinkToDeeplink(state) ||
  getPasscodeAuthorizing(state) ||
  currentTree().overlays.length > 0 ||
  isAsking();

/**
 * A journey whose turn it isn't waits here, and then looks again: when another one has ended, and whenever the home
 * screen comes into view or loses what lay over it.
 */
export function* nextPopUpTurn() {
  yield* take(NEXT_BANNER_TO_SHOW);
  do yield* delay(REST_MS);
  while (yield* select(isBusy));
}
