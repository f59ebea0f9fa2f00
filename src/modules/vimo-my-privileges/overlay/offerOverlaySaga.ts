// Shows the offer over the home screen when it's its turn among the pop-ups, but only once after each PIN entry.
import { call, select, take } from "typed-redux-saga";
import {
  BOTTOM_TAB_SELECTED,
  HOME_PAGE_LOADED,
  VIMO_HOME_REVAMP_APPEARED,
  VIMO_HOME_REVAMP_DISAPPEARED,
} from "@/framework/actionTypes";
import { dismissAllModals, dismissCustomOverlay, showCustomOverlay } from "@/framework/navigation/navigationService";
import { homePagePopUpRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getSelectedTabIndex } from "@/framework/system/tabSelectors";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { markHandled } from "@/platform/markHandled";
import { FETCH_READ_STATE_FAILURE, FETCH_READ_STATE_SUCCESS } from "@/src/shared/customer/actions/readStateActions";
import { isShowRedDot } from "@/src/shared/customer/newMarks";
import { getReadStateIsLoaded } from "@/src/shared/customer/selectors";
import { UserSession } from "@/src/shared/customer/UserSession";
import { waitForPopUpTurn } from "@/src/shared/messages/waitForPopUpTurn";
import { getOverlay, getVimoHomeRevampAppeared } from "@/src/shared/offers/selectors";
import type { OfferOverlay } from "@/src/shared/offers/types";
import { latest } from "@/src/utils/guarded";
import { OFFER_OVERLAY_ID } from "../definition";

const makeSimpleMessageOverlayProps = ({ id, image, messageHtml, btnLabel }: OfferOverlay, language: string) => ({
  id,
  image: image ? { uri: image } : undefined,
  messageHtml: resolveMultiLangStringByLang(messageHtml, language),
  btnLabel: resolveMultiLangStringByLang(btnLabel, language),
});

export type OfferOverlayProps = ReturnType<typeof makeSimpleMessageOverlayProps>;

const isOnHomeTab = (state: RootState): boolean =>
  (getSelectedTabIndex(state) ?? 0) === 0 && getVimoHomeRevampAppeared(state);

function* checkSelectedBottomTab() {
  while (!(yield* select(isOnHomeTab))) yield* take([BOTTOM_TAB_SELECTED, VIMO_HOME_REVAMP_APPEARED]);
}

function* checkSelectedBottomTabAgain() {
  yield* take([BOTTOM_TAB_SELECTED, VIMO_HOME_REVAMP_DISAPPEARED]);
  if (!(yield* select(isOnHomeTab))) dismissCustomOverlay(OFFER_OVERLAY_ID);
}

/** Waits for the customer's read state. Until it has loaded, everything counts as new. */
function* waitForReadState() {
  while (!(yield* select(getReadStateIsLoaded))) yield* take([FETCH_READ_STATE_SUCCESS, FETCH_READ_STATE_FAILURE]);
}

const isItsTurn = () =>
  homePagePopUpRegistry.getIsReadyToDisplay(OFFER_OVERLAY_ID) &&
  !homePagePopUpRegistry.getIsJourneyEnded(OFFER_OVERLAY_ID);

/**
 * Shows the offer if it's new to the customer. Skips offers without a picture, a text or a button: the overlay would be
 * empty, and block all touches.
 */
function* takeTurn() {
  yield* checkSelectedBottomTab();
  yield* waitForReadState();
  const props = makeSimpleMessageOverlayProps(yield* select(getOverlay), yield* select(getLanguage));
  const isNew = UserSession.getUserSession().readyToShowOfferPopUp && isShowRedDot(OFFER_OVERLAY_ID);
  if (!isNew || !props.image || !props.messageHtml || !props.btnLabel) {
    homePagePopUpRegistry.setJourneyEnded(OFFER_OVERLAY_ID);
    return;
  }
  homePagePopUpRegistry.setStartedShowing();
  markHandled(dismissAllModals());
  yield* call(showCustomOverlay, OFFER_OVERLAY_ID, props);
  yield* checkSelectedBottomTabAgain();
}

function* homePageLoaded() {
  homePagePopUpRegistry.resetJourneyEnded(OFFER_OVERLAY_ID);
  yield* waitForReadState();
  homePagePopUpRegistry.setFetchDataCompleted(OFFER_OVERLAY_ID);
  for (;;) {
    if (isItsTurn()) {
      try {
        yield* takeTurn();
        return;
      } catch {
        homePagePopUpRegistry.setJourneyEnded(OFFER_OVERLAY_ID);
      }
    }
    yield* waitForPopUpTurn();
  }
}

export function* offerOverlaySaga() {
  yield* latest(HOME_PAGE_LOADED, homePageLoaded);
}
