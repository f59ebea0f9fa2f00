// Shows the configured pop-ups on the home screen, one after the other.
import { call, select } from "typed-redux-saga";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { homePagePopUpRegistry } from "@/framework/registries";
import { getLanguage } from "@/framework/system/getLanguage";
import { fillDeepLink } from "@/net/fillDeepLink";
import { openUrl } from "@/platform/links/links";
import { waitForPopUpTurn } from "@/src/shared/messages/waitForPopUpTurn";
import { latest } from "@/src/utils/guarded";
import { type HomeJourney, homeJourneys } from "../homeJourneys";
import { getModals } from "../selectors";

const isItsTurn = ({ journeyName }: HomeJourney): boolean =>
  homePagePopUpRegistry.getIsReadyToDisplay(journeyName) && !homePagePopUpRegistry.getIsJourneyEnded(journeyName);

function* registerAndDisplayModals() {
  const journeys = homeJourneys(yield* select(getModals));
  const language = yield* select(getLanguage);
  for (const { journeyName, template } of journeys) {
    if (!template.query?.isFetchDataRequired) homePagePopUpRegistry.setFetchDataCompleted(journeyName);
  }

  /**
   * The pop-ups shown since the home screen was loaded. If the customer closes one without an answer, it appears again,
   * but only after the next load.
   */
  const opened = new Set<string>();
  for (;;) {
    for (const journey of journeys) {
      if (opened.has(journey.journeyName) || !isItsTurn(journey)) continue;
      opened.add(journey.journeyName);
      homePagePopUpRegistry.setStartedShowing();
      yield* call(openUrl, fillDeepLink(journey.template, language, {}));
    }
    yield* waitForPopUpTurn();
  }
}

export function* modalSaga() {
  yield* latest(HOME_PAGE_LOADED, registerAndDisplayModals);
}
