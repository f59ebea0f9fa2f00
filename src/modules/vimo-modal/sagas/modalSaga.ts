// Brings the configured pop-ups onto the home screen, each when its turn has come.
import { call, delay, select, take, takeLatest } from "typed-redux-saga";
import { HOME_PAGE_LOADED, NEXT_BANNER_TO_SHOW } from "@/framework/actionTypes";
import { homePagePopUpRegistry } from "@/framework/registries";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsPerformingDeeplinkToDeeplink } from "@/framework/system/systemSelectors";
import { fillDeepLink } from "@/net/fillDeepLink";
import { openUrl } from "@/platform/links";
import { whilePresent } from "@/src/utils/guarded";
import { type HomeJourney, homeJourneys } from "../homeJourneys";
import { getModals } from "../selectors";

/** Between two pop-ups the customer sees the home screen. */
const PAUSE_MS = 1000;

const isItsTurn = ({ journeyName }: HomeJourney): boolean =>
  homePagePopUpRegistry.getIsReadyToDisplay(journeyName) && !homePagePopUpRegistry.getIsJourneyEnded(journeyName);

function* registerAndDisplayModals() {
  const journeys = homeJourneys(yield* select(getModals));
  const language = yield* select(getLanguage);
  for (const { journeyName, template } of journeys) {
    if (!template.query?.isFetchDataRequired) homePagePopUpRegistry.setFetchDataCompleted(journeyName);
  }

  /** Who closes a pop-up without an answer sees it again when the home screen starts anew, and not before. */
  const opened = new Set<string>();
  for (;;) {
    for (const journey of journeys) {
      if (opened.has(journey.journeyName) || !isItsTurn(journey)) continue;
      opened.add(journey.journeyName);
      homePagePopUpRegistry.setStartedShowing();
      yield* call(openUrl, fillDeepLink(journey.template, language, {}));
    }
    yield* take(NEXT_BANNER_TO_SHOW);
    // What the last pop-up opened may still be on its way, and would come up behind the next one.
    do yield* delay(PAUSE_MS);
    while (yield* select(getIsPerformingDeeplinkToDeeplink));
  }
}

export function* modalSaga() {
  yield* takeLatest(HOME_PAGE_LOADED, whilePresent(registerAndDisplayModals));
}
