// Waits for the next pop-up's turn on the home screen.
import { delay, select, take } from "typed-redux-saga";
import { NEXT_BANNER_TO_SHOW } from "@/framework/actionTypes";
import type { RootState } from "@/framework/state";
import { getIsPerformingDeeplinkToDeeplink, getPasscodeAuthorizing } from "@/framework/system/systemSelectors";
import { isQuestionOpen } from "@/platform/dialogs/questions";
import { currentTree } from "@/platform/navigation/navigation";

/** Gives the last pop-up time to disappear. */
const REST_MS = 1000;

/**
 * Returns true while a pop-up would disturb: a link is opening, an overlay or a question is open, or the page behind a
 * PIN screen hasn't opened yet. The home screen can show for a moment before that page.
 */
const isBusy = (state: RootState): boolean =>
  getIsPerformingDeeplinkToDeeplink(state) ||
  getPasscodeAuthorizing(state) ||
  currentTree().overlays.length > 0 ||
  isQuestionOpen();

/**
 * Waits until all pop-ups have loaded their data, until another one has ended, or until the home screen is in front
 * again. The caller must then check again whether its pop-up may show.
 */
export function* waitForPopUpTurn() {
  yield* take(NEXT_BANNER_TO_SHOW);
  do yield* delay(REST_MS);
  while (yield* select(isBusy));
}
