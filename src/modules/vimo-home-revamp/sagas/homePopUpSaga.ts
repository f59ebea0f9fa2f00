// The home screen's own pop-ups: permission prompts, intro, tutorial and banners. Each has a "journey", a saga that
// shows the pop-up when it's its turn. Until then, the journey checks again at each `NEXT_BANNER_TO_SHOW`. It misses
// that action if it's still busy, for example with a request.
import { call, fork, put, select, take } from "typed-redux-saga";
import { HOME_PAGE_LOADED, SHOW_BANNER } from "@/framework/actionTypes";
import { dismissAllModals, showCustomOverlay, showModal } from "@/framework/navigation/navigationService";
import { homePagePopUpRegistry, screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { serializeError } from "@/net/serializeError";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { getPopupBanners } from "@/platform/vendors/content";
import { recordPreviousScreen } from "@/src/shared/analytics/actions/configActions";
import { FETCH_READ_STATE_FAILURE, FETCH_READ_STATE_SUCCESS } from "@/src/shared/customer/actions/readStateActions";
import { getEntryId } from "@/src/shared/customer/newMarks";
import { getIsReadStateKnown, getReadState, getReadStateIsLoaded } from "@/src/shared/customer/selectors";
import { getPersistCmsProfile } from "@/src/shared/identity/selectors";
import { getHomeBanners } from "@/src/shared/messages/homePopUps";
import {
  OVERLAY_BANNER_NAME,
  REQUEST_PERMISSIONS_MODAL_NAME,
  TUTORIAL_OVERLAY_NAME,
} from "@/src/shared/messages/journeyNames";
import { waitForPopUpTurn } from "@/src/shared/messages/waitForPopUpTurn";
import { guarded, latest } from "@/src/utils/guarded";
import { HOME_SCREEN_ID } from "@/src/utils/homeScreenId";
import {
  fetchHomeBannerFailed,
  fetchHomeBannerStarted,
  fetchHomeBannerSuccess,
  setActiveOverlayName,
} from "../actions/homePageActions";
import { CWP_PROFILES } from "../contentProfiles";
import { toHomeBanner } from "../popups/homeBanner";
import { isSeen } from "../popups/tutorialCards";

const INTRO = "vimo-intro";

const isItsTurn = (name: string) =>
  homePagePopUpRegistry.getIsReadyToDisplay(name) && !homePagePopUpRegistry.getIsJourneyEnded(name);

/** Fetches the banners and stores them in the state. Returns true if there are any. */
function* fetchHomeBannerContent() {
  yield* put(fetchHomeBannerStarted());
  try {
    const lang = yield* select(getLanguage);
    const tags = (yield* select(getPersistCmsProfile)) ?? CWP_PROFILES;
    const documents = yield* call(() => getPopupBanners({ tags, lang }).call());
    const banners = (documents ?? []).map(toHomeBanner);
    yield* put(
      banners.length > 0 ? fetchHomeBannerSuccess(banners) : fetchHomeBannerFailed({ err: "banner not found" }),
    );
    return banners.length > 0;
  } catch (error) {
    yield* put(fetchHomeBannerFailed(serializeError(error)));
    return false;
  }
}

/**
 * Shows the pop-up by `show`, and returns true. If that fails, ends its journey, so that the next one can begin, and
 * returns false.
 */
function* takeTurn(name: string, show: () => Generator<unknown, void>) {
  try {
    homePagePopUpRegistry.setStartedShowing();
    yield* show();
    return true;
  } catch {
    homePagePopUpRegistry.setJourneyEnded(name);
    return false;
  }
}

function* openOverlayBanner() {
  yield* put(recordPreviousScreen({ label: "", screenId: HOME_SCREEN_ID }));
  yield* call(showCustomOverlay, OVERLAY_BANNER_NAME);
}

/**
 * Fetches the banners, and shows them when it's their turn. If there are none, their journey ends at once, and
 * otherwise when the customer closes them.
 */
function* showHomeOverlayBanner() {
  const hasBanners = yield* fetchHomeBannerContent();
  homePagePopUpRegistry.setFetchDataCompleted(OVERLAY_BANNER_NAME);
  if (!hasBanners) return homePagePopUpRegistry.setJourneyEnded(OVERLAY_BANNER_NAME);
  for (;;) {
    // A sign-out empties the list of banners.
    const isDue = isItsTurn(OVERLAY_BANNER_NAME) && (yield* select(getHomeBanners)).length > 0;
    if (isDue && (yield* takeTurn(OVERLAY_BANNER_NAME, openOverlayBanner))) return;
    yield* waitForPopUpTurn();
  }
}

async function openIntro(): Promise<void> {
  const intro = screenRegistry.getScreenByModuleScreen(INTRO, "carousel")?.component;
  if (!intro) throw new Error("The intro screen isn't registered");
  const isHere = rememberPage();
  await dismissAllModals();
  if (!isHere()) throw new Error("The customer has left the page");
  await showModal(intro, {});
}

const isIntroNew = (state: RootState): boolean =>
  // After a failed read it's unknown if the customer has seen the intro.
  getIsReadStateKnown(state) && !getReadState(state).some((entry) => getEntryId(entry) === INTRO && isSeen(entry));

/** Shows the intro once to each customer, after the permission prompts and the first read of the read state. */
function* showIntro() {
  while (!(yield* select(getReadStateIsLoaded))) yield* take([FETCH_READ_STATE_SUCCESS, FETCH_READ_STATE_FAILURE]);
  if (!(yield* select(isIntroNew))) return homePagePopUpRegistry.setJourneyEnded(INTRO);
  homePagePopUpRegistry.setFetchDataCompleted(INTRO);
  while (!isItsTurn(INTRO)) yield* waitForPopUpTurn();
  yield* takeTurn(INTRO, function* () {
    yield* call(openIntro);
    yield* put({ type: SHOW_BANNER });
  });
}

/** Makes the pop-up the active one. The home screen then shows it, and ends its journey. */
const activate = (name: string) =>
  function* () {
    for (;;) {
      if (isItsTurn(name)) {
        yield* takeTurn(name, function* () {
          yield* put(setActiveOverlayName(name));
        });
      }
      yield* waitForPopUpTurn();
    }
  };

const journeys = [
  [OVERLAY_BANNER_NAME, showHomeOverlayBanner],
  [TUTORIAL_OVERLAY_NAME, activate(TUTORIAL_OVERLAY_NAME)],
  [REQUEST_PERMISSIONS_MODAL_NAME, activate(REQUEST_PERMISSIONS_MODAL_NAME)],
] as const;

function* homePageLoaded(action: { type: string }) {
  // The last home screen has closed, with its pop-ups.
  yield* put(setActiveOverlayName(""));
  for (const [name] of journeys) homePagePopUpRegistry.resetJourneyEnded(name);
  for (const [, journey] of journeys) yield* fork(guarded(journey), action);
  yield* fork(guarded(showIntro), action);
}

export function* homePopUpSaga() {
  yield* latest(HOME_PAGE_LOADED, homePageLoaded);
}
