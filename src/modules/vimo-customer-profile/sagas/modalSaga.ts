// Decides which pop-ups about the customer's details are shown, and counts how often the customer has seen them.
import { call, put, select, take, takeEvery, takeLatest } from "typed-redux-saga";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { homePagePopUpRegistry } from "@/framework/registries";
import { getLanguage } from "@/framework/system/getLanguage";
import { fillDeepLink } from "@/net/fillDeepLink";
import { openUrl } from "@/platform/links/links";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { showModalSuccess } from "@/src/modules/vimo-modal/actions/deepLinkActions";
import { getJourneyNameByModal, getModalTemplate } from "@/src/modules/vimo-modal/selectors";
import {
  FETCH_READ_STATE_FAILURE,
  FETCH_READ_STATE_SUCCESS,
  refreshReadStateRequest,
  updateReadState,
} from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj, isShowRedDot } from "@/src/shared/customer/newMarks";
import {
  getCustomerECommEligibleFlag,
  getCustomerInsuredPopUpFlag,
  getReadState,
  getReadStateIsLoaded,
} from "@/src/shared/customer/selectors";
import { latest, whileUnlocked } from "@/src/utils/guarded";
import * as actions from "../actions/modalActions";

const INSURED_INVITATION = "insuredLoginInvitation";
const REGISTRATION = "eRegistrationHomePopup";
const REMINDER = "profileUpdateReminderPopup";
const MAX_REMINDERS = 2;

/**
 * Waits until the read state has loaded or failed to load. After a failure, the customer may see a pop-up again, and
 * the app doesn't count it.
 */
function* waitUntilReadStateIsReady() {
  if (!(yield* select(getReadStateIsLoaded))) yield* take([FETCH_READ_STATE_SUCCESS, FETCH_READ_STATE_FAILURE]);
}

// ---- invitations on the home screen ----

const decideInvitation = (templateId: string, getFlag: typeof getCustomerInsuredPopUpFlag) =>
  whileUnlocked(function* () {
    const journeyName = yield* select(getJourneyNameByModal, templateId);
    if (!journeyName) return;
    // The customer's record, which holds the flag, arrives before the read state.
    yield* waitUntilReadStateIsReady();
    const isWanted = (yield* select(getFlag)) === "Y" && isShowRedDot(journeyName);
    if (isWanted) homePagePopUpRegistry.setFetchDataCompleted(journeyName);
    else homePagePopUpRegistry.setJourneyEnded(journeyName);
  });

/** Counts the invitation to register as seen when it opens, whatever the customer presses. */
function* countRegistrationInvitation({ payload }: ReturnType<typeof showModalSuccess>) {
  const journeyName = yield* select(getJourneyNameByModal, REGISTRATION);
  if (journeyName && payload.journeyName === journeyName) yield* put(updateReadState(getNewReadStateObj(journeyName)));
}

function* insuredModalNotShowAgain() {
  const journeyName = yield* select(getJourneyNameByModal, INSURED_INVITATION);
  if (journeyName) yield* put(updateReadState(getNewReadStateObj(journeyName)));
}

// ---- the reminder on a policy's details ----

function* remindOfProfile({ payload: { isValid } }: ReturnType<typeof actions.showProfileUpdateReminderPopup>) {
  const template = yield* select(getModalTemplate, REMINDER);
  const journeyName = template?.query?.journeyName;
  if (!journeyName) return;
  const isHere = rememberPage();
  yield* waitUntilReadStateIsReady();
  const seen = (yield* select(getReadState)).find((entry) => typeof entry === "object" && entry.id === REMINDER);
  const count = typeof seen === "object" ? (seen.clickCount ?? 0) : 0;
  if (isValid && count < MAX_REMINDERS) {
    if (isHere()) yield* call(openUrl, fillDeepLink(template, yield* select(getLanguage), {}));
  } else {
    homePagePopUpRegistry.setJourneyEnded(journeyName);
  }
}

// ---- any pop-up ----

function* popupNotShowAgain({ payload }: ReturnType<typeof actions.popupNotShowAgain>) {
  if (!payload?.journeyName) return;
  yield* put(updateReadState(getNewReadStateObj(payload.journeyName, false, Number.MAX_SAFE_INTEGER)));
}

function* popupIncreaseClickCount(action: ReturnType<typeof actions.popupIncreaseClickCount>) {
  if (!action.payload?.journeyName) return;
  yield* popupNotShowAgain(action);
  // `fetchReadStateRequest` would empty the list until the response arrives, and nothing could be counted meanwhile.
  yield* put(refreshReadStateRequest());
}

export function* modalSaga() {
  yield* takeLatest(HOME_PAGE_LOADED, decideInvitation(INSURED_INVITATION, getCustomerInsuredPopUpFlag));
  yield* takeLatest(HOME_PAGE_LOADED, decideInvitation(REGISTRATION, getCustomerECommEligibleFlag));
  yield* takeEvery(showModalSuccess, whileUnlocked(countRegistrationInvitation));
  yield* latest(actions.INSURED_MODAL_NOT_SHOW_AGAIN, insuredModalNotShowAgain);
  yield* latest(actions.showProfileUpdateReminderPopup, remindOfProfile);
  yield* latest(actions.popupNotShowAgain, popupNotShowAgain);
  yield* latest(actions.popupIncreaseClickCount, popupIncreaseClickCount);
}
