// Decides what opens after the sign-in and after the PIN: the app, or only the page that a link asked for.
//
//   the flow begins with       destination              and opens
//   fetchAccessTokenSuccess    any                      the PIN screen, while the customer's configuration loads
//                              mode=login               only that page, if there is a PIN already
//   localAuthPasscodeSuccess   none, or queue=service   home
//                              mode=passcode            only that page, with all features loaded
//                              mode=login               the same, even if the configuration fails to load
//   POLICY_FOUND               any                      home with a new configuration, or with the old one and a message
//   openTabAtHome              cleared by then          home and then the tab, from that page
//
// "Home" means PASSCODE_PASSED and then LOAD_USER_CONFIG: the system (`main/sagas/userConfig.ts`) loads the features,
// builds the screens and opens a service's page over them. Its reloadPostLoginConfigSuccess ends each of these flows.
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
import { canGoBack, isScreenOpen } from "@/platform/navigation/navigation";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { BEFORE_LOGIN_SCREEN_NAME } from "@/src/modules/main/definition";
import { getIsPasscodeSet } from "@/src/shared/identity/selectors";
import { showOnHome } from "@/src/shared/messages/showOnHome";
import { goToTab, openTabAtHome } from "@/src/utils/goToTab";
import { fetchUserConfigFailure, fetchUserConfigSuccess } from "../actions/userActions";
import { showPasscode } from "../showPasscode";
import { fetchUserConfigSaga } from "./fetchUserConfig";
import { prepareLoadedFeatures } from "./prepareLoadedFeatures";

const PASSCODE_SCREEN_NAME = "vimo-login/passcode";

/** How long a page may take to open. Some links send a request first. */
const MAX_OPENING_MS = 30_000;

// ---- a single page ----

const isBeforeLogin = (action: Action) =>
  navComponentDidAppear.match(action) && action.payload.screenId === BEFORE_LOGIN_SCREEN_NAME;

const isPage = (action: Action) => navComponentDidAppear.match(action) && canGoBack();

/** Returns when the page has closed, when the phone's browser has opened it instead, or if nothing opens. */
function* untilClosed() {
  const { page } = yield* race({ page: take(isPage), gone: take(appStateBackground), none: delay(MAX_OPENING_MS) });
  if (page) yield* take(isBeforeLogin);
}

/**
 * Locks the app once the page is closed, because the PIN was only for this page. If the page opens one of the app's
 * tabs, the PIN counts for the whole app instead.
 */
function* watchPage() {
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
    // Listens before the screen appears: another link may be waiting for it, and open at once.
    yield* fork(watchPage);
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

/**
 * Asks for new terms if necessary. Returns for how many ms the customer has waited on the PIN screen. Returns 0 if they
 * were asked something, since they weren't waiting then.
 */
function* checkTerms() {
  const start = performance.now();
  const askForTerms = actionRegistry.getActionByName("askForTerms");
  const isAsked = askForTerms && (yield* call(askForTerms));
  return isAsked ? 0 : performance.now() - start;
}

/**
 * Shows the start-failure screen after the maximum wait, if the PIN screen is still open. The PIN screen doesn't
 * respond any more by then.
 */
function* limitWait(waited: number) {
  yield* delay(MAX_WAIT_MS - waited);
  if (isScreenOpen(PASSCODE_SCREEN_NAME))
    yield* put(startAppFailure({ message: "The customer's configuration is late" }));
}

/**
 * Fetches the customer's configuration, and returns true if that succeeds. If it fails or takes too long, the
 * start-failure screen appears. A late fetch continues, and can still take the customer into the app.
 */
function* fetchUserConfig(waited: number) {
  const preLoginConfig = yield* select(getPreLoginConfig);
  const watch = yield* fork(limitWait, waited);
  yield* put({ type: FETCH_USER_CONFIG_REQUEST });
  const outcome = yield* take([fetchUserConfigSuccess, fetchUserConfigFailure]);
  const isLate = !watch.isRunning();
  watch.cancel();
  if (!isLate && fetchUserConfigFailure.match(outcome)) yield* put(startAppFailure(outcome.payload));
  // Restores the public configuration. The start-failure screen has replaced it by its own, from which the app couldn't
  // start again after a lock.
  if (isLate) yield* put(fetchPreLoginConfigSuccess(preLoginConfig));
  return fetchUserConfigSuccess.match(outcome);
}

/**
 * Returns the customer's configuration. Returns undefined if it's missing, which the customer sees, or if the app has
 * locked meanwhile.
 */
function* awaitPostLogin(waited: number) {
  if (!(yield* fetchUserConfig(waited)) || !(yield* select(getIsUnlocked))) return undefined;
  const userConfig = yield* select(getPostLoginModuleConfig);
  if (getModules(userConfig).length === 0) {
    yield* put(startAppFailure({ message: "The customer's configuration names no features" }));
    return undefined;
  }
  return userConfig;
}

/** Opens the home screen. The system loads the features and builds the screens. */
function* enterApp() {
  yield* put({ type: PASSCODE_PASSED });
  yield* put({ type: LOAD_USER_CONFIG });
}

function* loadUserConfigSaga(waited = 0) {
  if (yield* awaitPostLogin(waited)) yield* enterApp();
}

/** Fetches the configuration while the customer stays on the page. They see a spinner, and can cancel. */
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

const getLatePoliciesMessage = () => ({ title: t("UI_POLICIES_LATE"), message: t("UI_POLICIES_LATE_MESSAGE") });

/**
 * Runs when a page has found more of the customer's policies. Fetches them and opens the home screen. If that takes too
 * long, opens it with the current policies, and fetches the new ones in the background. It doesn't open if the customer
 * has left the page. Does nothing while the app is locked, because any page can request this.
 */
export function* reloadUserConfigSaga(action: Action) {
  if (!(yield* select(getIsUnlocked))) return;
  const isHere = rememberPage();
  if (yield* fetchWhileHere(action)) return yield* loadUserConfigSaga();
  yield* put({ type: FETCH_USER_CONFIG_FROM_SERVER_REQUEST, payload: { forceUpdate: true } });
  if (!isHere()) return;
  yield* enterApp();
  yield* call(showOnHome, getLatePoliciesMessage);
}

// ---- flows ----

/**
 * Opens the PIN screen, and fetches the configuration meanwhile. If there is a PIN already, a link with mode=login
 * opens its page at once.
 */
export function* loginSuccess() {
  const destination = yield* select(getDestination);
  if (destination?.mode === "login" && (yield* select(getIsPasscodeSet))) return yield* openPage(destination);
  yield* put({ type: FETCH_USER_CONFIG_REQUEST });
  yield* call(setSimpleRoot, PASSCODE_SCREEN_NAME);
}

/** Loads the customer's features for a page that may open them. */
function* loadFeatures(userConfig: ModuleConfig) {
  yield* call(loadModules, userConfig);
  yield* prepareLoadedFeatures();
}

function* fetchFeatures() {
  if (getModules(yield* select(getPostLoginModuleConfig)).length === 0) {
    yield* put({ type: FETCH_USER_CONFIG_REQUEST });
    yield* take([fetchUserConfigSuccess, fetchUserConfigFailure]);
  }
  yield* loadFeatures(yield* select(getPostLoginModuleConfig));
}

/**
 * Opens a page that only needs the sign-in, even if the features don't load in time. Its links work once they are
 * loaded.
 */
function* openForSignedIn(destination: Destination, waited: number) {
  const features = yield* fork(fetchFeatures);
  yield* race([join(features), delay(MAX_WAIT_MS - waited)]);
  // If the customer was refused, another screen is already showing the reason.
  if (isScreenOpen(PASSCODE_SCREEN_NAME)) yield* openPage(destination);
}

function* openAfterPin() {
  const waited = yield* checkTerms();
  const destination = (yield* select(getDestination)) ?? {};
  const { queue, mode } = destination;
  if (mode === "login") return yield* openForSignedIn(destination, waited);
  // The system opens a service's page itself, over the home screen.
  if (mode !== "passcode" || queue === "service") return yield* loadUserConfigSaga(waited);

  const known = yield* select(getPostLoginModuleConfig);
  const userConfig = getModules(known).length > 0 ? known : yield* awaitPostLogin(waited);
  if (!userConfig) return;
  yield* loadFeatures(userConfig);
  yield* openPage(destination);
}

/**
 * Shows the start-failure screen if anything throws. Otherwise the customer would be left on a PIN screen that doesn't
 * respond.
 */
export function* passcodeSuccess() {
  try {
    yield* openAfterPin();
  } catch (error) {
    const failure = serializeError(error);
    logger.error(`The flow after the PIN failed: ${JSON.stringify(failure)}`, PASSCODE);
    if (isScreenOpen(PASSCODE_SCREEN_NAME)) yield* put(startAppFailure({ error: failure }));
  }
}
