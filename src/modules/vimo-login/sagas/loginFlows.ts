// Where the customer comes after the sign-in and after the passcode: into the app, or to the one page that he had
// followed a link to.
//
//   the road begins with       destination              it leads
//   fetchAccessTokenSuccess    any                      to the passcode, while his configuration is fetched
//   localAuthPasscodeSuccess   none, or queue=service   home
//                              mode=passcode            to that page alone, with all features loaded
//                              mode=login               the same, also when his configuration can't be had
//   POLICY_FOUND               any                      home, with a fresh configuration, or with the last one and a word
//   openTabAtHome              gone by then             from that page home, and to the tab
//
// "Home" is PASSCODE_PASSED and then LOAD_USER_CONFIG: the system (`main/sagas/userConfig.ts`) loads the features, builds
// the screens and opens a service's page over them. Its reloadPostLoginConfigSuccess ends each such road.
import { call, delay, fork, join, put, race, select, take } from "typed-redux-saga";
import {
  APP_START_COMPLETED,
  FETCH_USER_CONFIG_FROM_SERVER_REQUEST,
  FETCH_USER_CONFIG_REQUEST,
  LOAD_USER_CONFIG,
  PASSCODE_PASSED,
} from "@/framework/actionTypes";
import { loadModules } from "@/framework/loadModules";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { startWait } from "@/framework/navigation/waits";
import { actionRegistry, deepLinkActionRegistry } from "@/framework/registries";
import type { Action } from "@/framework/state";
import { loadUserConfigFailure } from "@/framework/system/appActions";
import { getModules } from "@/framework/system/moduleConfigSelectors";
import { openSystemMessageOverlay } from "@/framework/system/requests";
import { fetchPreLoginConfigSuccess, startAppFailure } from "@/framework/system/stateActions";
import { appStateBackground, clearDestination, navComponentDidAppear } from "@/framework/system/systemActions";
import {
  getDestination,
  getIsUnlocked,
  getPostLoginModuleConfig,
  getPreLoginConfig,
} from "@/framework/system/systemSelectors";
import type { Destination, ModuleConfig } from "@/framework/system/types";
import { t } from "@/framework/texts";
import { logger, PASSCODE } from "@/net/auth/loginLog";
import { serializeError } from "@/net/serializeError";
import { MAX_WAIT_MS } from "@/net/withRetries";
import { openUrl } from "@/platform/links/links";
import { canGoBack, isOpen } from "@/platform/navigation/navigation";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { BEFORE_LOGIN_SCREEN_NAME } from "@/src/modules/main/definition";
import { getIsPasscodeSet } from "@/src/shared/identity/selectors";
import { showOnHome } from "@/src/shared/messages/showOnHome";
import { goToTab, openTabAtHome } from "@/src/utils/goToTab";
import { fetchUserConfigFailure, fetchUserConfigSuccess } from "../actions/userActions";
import { showPasscode } from "../showPasscode";
import { completeFeatures } from "./completeFeatures";
import { fetchUserConfigSaga } from "./fetchUserConfig";

const PASSCODE_SCREEN_NAME = "vimo-login/passcode";

/** In ms. Some links ask a service first. */
const MAX_OPENING_MS = 30_000;

// ---- one page ----

const isBeforeLogin = (action: Action) =>
  navComponentDidAppear.match(action) && action.payload.screenId === BEFORE_LOGIN_SCREEN_NAME;

const isPage = (action: Action) => navComponentDidAppear.match(action) && canGoBack();

/** A page that the phone's browser shows has taken the customer out of the app. */
function* untilClosed() {
  const { page } = yield* race({ page: take(isPage), gone: take(appStateBackground), none: delay(MAX_OPENING_MS) });
  if (page) yield* take(isBeforeLogin);
}

/**
 * The passcode was for this page. Once it's closed, nobody else may go on into the customer's features from here. Only
 * the page itself leads on into them, and to a tab by way of the home screen.
 */
function* attendVisit() {
  const { tab } = yield* race({ end: call(untilClosed), tab: take(openTabAtHome) });
  if (!tab) return yield* call(showPasscode);
  yield* enterApp();
  const { isHome } = yield* race({ isHome: take(APP_START_COMPLETED), failure: take(loadUserConfigFailure) });
  if (isHome) yield* call(goToTab, tab.payload);
  else yield* call(showPasscode);
}

function* openPage({ target = "", origin = "outside" }: Destination) {
  yield* put(clearDestination());
  if (deepLinkActionRegistry.isLinkExists(target)) {
    // Before the screen comes: another link may have waited for it.
    yield* fork(attendVisit);
    yield* call(setSimpleRoot, BEFORE_LOGIN_SCREEN_NAME);
    yield* call(openUrl, target, origin);
    return;
  }
  yield* call(setSimpleRoot, BEFORE_LOGIN_SCREEN_NAME);
  const title = t("UI_DEEPLINK_NAVIGATION_ERROR_TITLE");
  const description = t("UI_DEEPLINK_NAVIGATION_ERROR_CONTENT");
  yield* put(openSystemMessageOverlay({ title, description }));
  yield* call(showPasscode);
}

// ---- the app ----

/** Gives the ms for which the customer has stood before the passcode screen. Who was asked has had something to do. */
function* passTerms() {
  const start = performance.now();
  const askForTerms = actionRegistry.getActionByName("askForTerms");
  const isAsked = askForTerms && (yield* call(askForTerms));
  return isAsked ? 0 : performance.now() - start;
}

/** Nobody stands before a dead passcode screen any longer. */
function* watchWait(waited: number) {
  yield* delay(MAX_WAIT_MS - waited);
  if (isOpen(PASSCODE_SCREEN_NAME)) yield* put(startAppFailure({ message: "The customer's configuration is late" }));
}

/** What is still under way after the longest wait goes on, and leads the customer in from the failure page. */
function* fetchUserConfig(waited: number) {
  const preLoginConfig = yield* select(getPreLoginConfig);
  const watch = yield* fork(watchWait, waited);
  yield* put({ type: FETCH_USER_CONFIG_REQUEST });
  const outcome = yield* take([fetchUserConfigSuccess, fetchUserConfigFailure]);
  const isLate = !watch.isRunning();
  watch.cancel();
  if (!isLate && fetchUserConfigFailure.match(outcome)) yield* put(startAppFailure(outcome.payload));
  // The failure page has one of its own, from which no lock could start the app again.
  if (isLate) yield* put(fetchPreLoginConfigSuccess(preLoginConfig));
  return fetchUserConfigSuccess.match(outcome);
}

/** The customer's features. Nothing when he has to be told that they aren't there, or when the app has locked. */
function* awaitPostLogin(waited: number) {
  if (!(yield* fetchUserConfig(waited)) || !(yield* select(getIsUnlocked))) return undefined;
  const userConfig = yield* select(getPostLoginModuleConfig);
  if (getModules(userConfig).length === 0) {
    yield* put(startAppFailure({ message: "The customer's configuration names no features" }));
    return undefined;
  }
  return userConfig;
}

/** The system loads the features and builds the screens. */
function* enterApp() {
  yield* put({ type: PASSCODE_PASSED });
  yield* put({ type: LOAD_USER_CONFIG });
}

function* loadUserConfigSaga(waited = 0) {
  if (yield* awaitPostLogin(waited)) yield* enterApp();
}

/** He sees that something is under way, and can give it up. */
function* fetchWhileHere(action: Action) {
  const wait = startWait();
  try {
    const { isFetched } = yield* race({
      isFetched: call(fetchUserConfigSaga, action),
      left: call(() => wait.left),
      late: delay(MAX_WAIT_MS),
    });
    return isFetched === true;
  } finally {
    wait.end();
  }
}

const tellLatePolicies = () => ({ title: t("UI_POLICIES_LATE"), message: t("UI_POLICIES_LATE_MESSAGE") });

/**
 * A page has found further policies of the customer's, and there's nothing left on it. Who can't have them at once goes
 * home to what he has, and they follow. Any page can say so, also one over the locked app.
 */
export function* reloadUserConfigSaga(action: Action) {
  if (!(yield* select(getIsUnlocked))) return;
  const isHere = rememberPage();
  if (yield* fetchWhileHere(action)) return yield* loadUserConfigSaga();
  yield* put({ type: FETCH_USER_CONFIG_FROM_SERVER_REQUEST, payload: { forceUpdate: true } });
  if (!isHere()) return;
  yield* enterApp();
  yield* call(showOnHome, tellLatePolicies);
}

// ---- roads ----

/** The configuration is fetched while the customer creates his passcode. */
export function* loginSuccess() {
  const destination = yield* select(getDestination);
  if (destination?.mode === "login" && (yield* select(getIsPasscodeSet))) return yield* openPage(destination);
  yield* put({ type: FETCH_USER_CONFIG_REQUEST });
  yield* call(setSimpleRoot, PASSCODE_SCREEN_NAME);
}

/** For a page that may lead on into them. */
function* bringFeatures(userConfig: ModuleConfig) {
  yield* call(loadModules, userConfig);
  yield* completeFeatures();
}

function* findFeatures() {
  if (getModules(yield* select(getPostLoginModuleConfig)).length === 0) {
    yield* put({ type: FETCH_USER_CONFIG_REQUEST });
    yield* take([fetchUserConfigSuccess, fetchUserConfigFailure]);
  }
  yield* bringFeatures(yield* select(getPostLoginModuleConfig));
}

/** This page is for everybody who has signed in: it opens without the features, too. Its links find what comes late. */
function* openForSignedIn(destination: Destination, waited: number) {
  const features = yield* fork(findFeatures);
  yield* race([join(features), delay(MAX_WAIT_MS - waited)]);
  // Who was refused is somewhere else by now, and reads why.
  if (isOpen(PASSCODE_SCREEN_NAME)) yield* openPage(destination);
}

function* leadOn() {
  const waited = yield* passTerms();
  const destination = (yield* select(getDestination)) ?? {};
  const { queue, mode } = destination;
  if (mode === "login") return yield* openForSignedIn(destination, waited);
  // The system opens a service's page itself, over the home screen.
  if (mode !== "passcode" || queue === "service") return yield* loadUserConfigSaga(waited);

  const known = yield* select(getPostLoginModuleConfig);
  const userConfig = getModules(known).length > 0 ? known : yield* awaitPostLogin(waited);
  if (!userConfig) return;
  yield* bringFeatures(userConfig);
  yield* openPage(destination);
}

/** Whatever fails on the way, nobody stays before a dead passcode screen. */
export function* passcodeSuccess() {
  try {
    yield* leadOn();
  } catch (error) {
    const failure = serializeError(error);
    logger.error(`The way in failed: ${JSON.stringify(failure)}`, PASSCODE);
    if (isOpen(PASSCODE_SCREEN_NAME)) yield* put(startAppFailure({ error: failure }));
  }
}
