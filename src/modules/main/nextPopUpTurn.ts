// Between two pop-ups of the home screen.
import { delay, select, take } from "typed-redux-saga";
import { NEXT_BANNER_TO_SHOW } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import type { RootState } from "@/framework/state";
import { getIsPerformingDeeplinkToDeeplink } from "@/framework/system/systemSelectors";
import { GLOBAL_LOADING_OVERLAY_ID } from "./definition";

/** The last pop-up has to be gone before the next one comes. */
const REST_MS = 1000;

/** The last pop-up may have had a link. The loading overlay goes a moment after that was opened. */
const isBeingLed = (state: RootState): boolean =>
  getIsPerformingDeeplinkToDeeplink(state) || ScreenIdStack.getCurrentScreenId() === GLOBAL_LOADING_OVERLAY_ID;

/**
 * A journey whose turn it isn't waits here, and then looks again: when another one has ended, and whenever the home
 * screen comes into view or loses what lay over it.
 */
export function* nextPopUpTurn() {
  yield* take(NEXT_BANNER_TO_SHOW);
  do yield* delay(REST_MS);
  while (yield* select(isBeingLed));
}
