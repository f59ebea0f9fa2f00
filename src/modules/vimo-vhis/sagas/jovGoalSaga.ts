// Loads the customer's consents and policies at each visit to the home screen, because the tracker's setup needs them.
// Then shows the introduction to the step bonus, once, when its turn among the pop-ups has come.
import { call, cancel, delay, fork, join, put, race, select, take } from "typed-redux-saga";
import { HOME_PAGE_LOADED, SHOW_JOV_GOAL_DASHBOARD } from "@/framework/actionTypes";
import { dismissAllModals } from "@/framework/navigation/navigationService";
import { homePagePopUpRegistry } from "@/framework/registries";
import { isUntrusted } from "@/net/linkOrigins";
import { serializeError } from "@/net/serializeError";
import { type Origin, openUrl } from "@/platform/links/links";
import {
  checkAgreeAktivoTncFailure,
  checkAgreeAktivoTncSuccess,
  setupAktivoRequest,
} from "@/src/modules/aktivo-onboarding/actions/aktivoActions";
import { FETCH_POST_LOGIN_CONFIG_ERROR } from "@/src/modules/vimo-login/actions/userActions";
import { FETCH_CUSTOMER_SUCCESS } from "@/src/shared/customer/actions/customerActions";
import { FETCH_READ_STATE_FAILURE, FETCH_READ_STATE_SUCCESS } from "@/src/shared/customer/actions/readStateActions";
import {
  getCustomerIsCache,
  getCustomerIsLoaded,
  getReadState,
  getReadStateIsLoaded,
} from "@/src/shared/customer/selectors";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { waitForPopUpTurn } from "@/src/shared/messages/waitForPopUpTurn";
import * as actions from "@/src/shared/stepBonus/actions/consentActions";
import * as selectors from "@/src/shared/stepBonus/selectors";
import { getAktivoAgreedAktivoTnc, getAktivoAgreedJovGoalTnc } from "@/src/shared/tracker/selectors";
import { latest } from "@/src/utils/guarded";
import {
  deepLinkToMyPrivilegesCtaCallback,
  deepLinkToTriggerVhis,
  type VhisLinkAction,
} from "../actions/deepLinkActions";
import { definition } from "../definition";
import { getAktivoIntroDeeplink, getDashboardDeepLink } from "../pageLinks";
import { fetchVhisDisclaimerState } from "./vhisDisclaimerSaga";

const JOURNEY = definition.moduleName;
/** The time limit for the tracker's answer. It comes at once, unless the tracker's feature isn't loaded. */
const TERMS_CHECK_MS = 1000;
/** The other pop-ups wait this long for the consents. If the requests keep failing, they are repeated for a minute. */
const MAX_READ_MS = 10_000;

// ---- data ----

/** Waits for the current record of the customer. The one saved at the last visit may lack new policies. */
function* waitForCustomer() {
  if ((yield* select(getCustomerIsLoaded)) && !(yield* select(getCustomerIsCache))) return;
  const hasFailed = yield* select(selectors.getPostLoginError);
  const outcome = hasFailed ? undefined : yield* take([FETCH_CUSTOMER_SUCCESS, FETCH_POST_LOGIN_CONFIG_ERROR]);
  if (outcome?.type !== FETCH_CUSTOMER_SUCCESS) throw new Error("The customer's record couldn't be read");
}

function* termsCheck() {
  yield* race([take([checkAgreeAktivoTncSuccess, checkAgreeAktivoTncFailure]), delay(TERMS_CHECK_MS)]);
}

function* setUpTracker() {
  // Listens before it sends the request, since the answer can come immediately.
  const answer = yield* fork(termsCheck);
  yield* put(setupAktivoRequest());
  yield* join(answer);
}

// ---- the introduction ----

/** Returns false if the record of what the customer has seen can't be read. The introduction may then appear again. */
function* hasSeenIntro() {
  if (!(yield* select(getReadStateIsLoaded))) yield* take([FETCH_READ_STATE_SUCCESS, FETCH_READ_STATE_FAILURE]);
  const id = yield* select(selectors.getCustKey);
  const entries = yield* select(getReadState);
  return entries.some((entry) => typeof entry === "object" && entry.id === id && Boolean(entry.clickCount));
}

function* shouldShowJovGoalPopupOnce() {
  if (yield* hasSeenIntro()) return false;
  const hasAgreed = (yield* select(getAktivoAgreedAktivoTnc)) && (yield* select(getAktivoAgreedJovGoalTnc));
  return !hasAgreed && (yield* select(selectors.getCanJoinJovGoal));
}

/** Opens the introduction. Its journey among the pop-ups ends when the customer closes it. */
function* openIntro(link: string) {
  homePagePopUpRegistry.setStartedShowing();
  yield* call(dismissAllModals);
  yield* call(openUrl, link);
}

function* fetchJovGoalStatus() {
  const link = yield* select(getAktivoIntroDeeplink);
  while (link && (yield* shouldShowJovGoalPopupOnce())) {
    if (homePagePopUpRegistry.getIsReadyToDisplay(JOURNEY)) return yield* openIntro(link);
    yield* waitForPopUpTurn();
  }
  homePagePopUpRegistry.setJourneyEnded(JOURNEY);
}

function endJourney(): void {
  homePagePopUpRegistry.setFetchDataCompleted(JOURNEY);
  homePagePopUpRegistry.setJourneyEnded(JOURNEY);
}

function* endJourneyLater() {
  yield* delay(MAX_READ_MS);
  endJourney();
}

/**
 * Reads the consents. Returns true if that took so long that the other pop-ups no longer wait for it. The introduction
 * then has to wait for the next visit to the home screen.
 */
function* readConsents() {
  const timeout = yield* fork(endJourneyLater);
  yield* call(fetchVhisDisclaimerState);
  const isLate = !timeout.isRunning();
  yield* cancel(timeout);
  return isLate;
}

function* checkDisclaimer() {
  if (yield* select(selectors.getDisableJovGoalFeature)) return endJourney();
  const isLate = yield* readConsents();
  try {
    yield* call(waitForCustomer);
    yield* put(actions.fetchJovGoalPoliciesSuccess({}));
    yield* setUpTracker();
    homePagePopUpRegistry.setFetchDataCompleted(JOURNEY);
    if (!isLate) yield* fetchJovGoalStatus();
  } catch (error) {
    yield* put(actions.fetchJovGoalPoliciesFailure(serializeError(error)));
    endJourney();
  }
}

function* homePageLoaded() {
  homePagePopUpRegistry.resetJourneyEnded(JOURNEY);
  yield* put(actions.vhisDisclaimerFetchRequest());
}

// ---- the dashboard ----

function* requestDashboard({ payload: { origin } }: VhisLinkAction) {
  yield* put({ type: SHOW_JOV_GOAL_DASHBOARD, payload: { origin } });
}

/** Untrusted links can't close the customer's pages, so the dashboard only covers them. */
function* onTriggerJovGoal({ payload }: { type: string; payload?: { origin?: Origin } }) {
  if (!isUntrusted(payload?.origin ?? "app")) yield* call(dismissAllModals);
  yield* call(openTokenLink, getDashboardDeepLink);
}

export function* jovGoalSaga() {
  yield* latest(actions.vhisDisclaimerFetchRequest, checkDisclaimer);
  yield* latest(HOME_PAGE_LOADED, homePageLoaded);
  yield* latest(SHOW_JOV_GOAL_DASHBOARD, onTriggerJovGoal);
  yield* latest([deepLinkToTriggerVhis, deepLinkToMyPrivilegesCtaCallback], requestDashboard);
}
