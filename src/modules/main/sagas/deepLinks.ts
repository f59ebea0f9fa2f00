// Opens links of the app's own scheme. Each link waits in the state until the front screen asks for it. Then a
// feature's handler runs, or the screen that the link names opens.
import { createAction, type UnknownAction } from "@reduxjs/toolkit";
import { put, select, take } from "typed-redux-saga";
import {
  APP_START,
  APP_START_COMPLETED,
  CLEAR_DEEPLINK,
  DEEPLINK_RECEIVED,
  LOAD_USER_CONFIG,
  SIGN_OUT,
  STOP_DEEPLINK,
} from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry, screenRegistry } from "@/framework/registries";
import type { FoundScreen } from "@/framework/registries/ScreenRegistry";
import type { RootState } from "@/framework/state";
import { loadUserConfigFailure } from "@/framework/system/appActions";
import { PRELOGIN_BANNER_LINK } from "@/framework/system/deepLinkActions";
import { processDeeplink } from "@/framework/system/requests";
import { setDeeplink } from "@/framework/system/stateActions";
import { getDeepLink, getDeepLinkOrigin, getIsUnlocked } from "@/framework/system/systemSelectors";
import { warnDevelopers } from "@/framework/warnDevelopers";
import { getIsLogin, getToken } from "@/net/auth/authSelectors";
import { isAnonymous, isFromOutside, isUntrusted } from "@/net/linkOrigins";
import type { Origin } from "@/platform/links/links";
import { goToTab, isTab } from "@/src/utils/goToTab";
import { logFailure } from "../logFailure";
import { isGuarded, mustLinkWait } from "../mustLinkWait";
import { processState, type WaitingLink } from "../processState";
import { goToLoginOrPasscode, isSignInScreen } from "./signIn";

export const deeplinkReceived = createAction<{ url: string; origin: Origin }>(DEEPLINK_RECEIVED);

/** The same link within this time counts as the same tap, and is ignored. */
const REPEAT_MS = 2000;

/** Returns the ms since the link was last opened, or undefined if that was more than `REPEAT_MS` ago. */
function timeSince(url: string): number | undefined {
  const { openedLinks } = processState;
  const now = performance.now();
  for (const [link, { time }] of openedLinks) {
    if (now - time > REPEAT_MS) openedLinks.delete(link);
  }
  const taken = openedLinks.get(url);
  return taken && now - taken.time;
}

/** Removes the link from the state, because something opens it now. */
function* takeLink(url: string, componentId: string) {
  processState.openedLinks.set(url, { time: performance.now(), componentId });
  yield* put({ type: CLEAR_DEEPLINK });
}

/** Returns the screen of a link such as "<scheme>://<module>/<screen>". Some screens have a query in their names. */
function findScreen(url: string): FoundScreen | null {
  const [moduleName = "", screenName = ""] = url.replace(/^[^/?#]*:\/\//, "").split("/");
  const find = (name = "") => screenRegistry.findScreen(moduleName, name);
  return find(screenName) ?? find(screenName.split("?")[0]);
}

/** Returns the reason why this link must not open the screen, for developers. Returns "" if it may. */
function findRefusal({ id, isOpenToAll, component }: FoundScreen, origin?: Origin): string {
  // All links may open tabs, the splash screen and the sign-in's screens. For the last two, `goToLoginOrPasscode`
  // decides what the customer sees.
  if (isTab(id) || isSignInScreen(component)) return "";
  // The screen was made for the tab bar. Anywhere else, it would have no back button.
  if (component.bottomTabTextOptions?.key) return "was made for the tab bar, but is no tab in this configuration";
  return isOpenToAll || !isAnonymous(origin) ? "" : "isn't registered with isOpenToAll, as links from outside need it";
}

/** Returns false before the sign-in and while the app is locked. The link's feature may not be loaded then. */
function* isEverythingLoaded() {
  return Boolean(yield* select(getToken)) && (yield* select(getIsUnlocked));
}

/** Returns true if the customer is signed in, and only has to enter the PIN. */
const getIsLocked = (state: RootState): boolean => getIsLogin(state) && !getIsUnlocked(state);

/**
 * Returns true if a link from outside has to wait for the PIN. Guarded links ask for the PIN themselves, and banner
 * links only change the before-login screen.
 */
function* mustWaitForPin(linkKey: string, origin: Origin | undefined) {
  const isExempt = isGuarded(linkKey) || linkKey === PRELOGIN_BANNER_LINK;
  return isFromOutside(origin) && !isExempt && (yield* select(getIsLocked));
}

/**
 * Returns true if the screen must not open before the PIN. Some screens act in the customer's name: they accept terms,
 * or allow a login by face. Anybody who holds the locked phone could open them by a link.
 */
function* isBlockedByLock(origin: Origin | undefined) {
  return isUntrusted(origin) && (yield* select(getIsLocked));
}

/**
 * Opens the screen, or selects its tab if it has one. For the splash screen and the sign-in's screens, opens what the
 * customer needs to get in.
 */
function* open({ id, component }: FoundScreen, componentId: string, url: string) {
  if (isSignInScreen(component)) yield* goToLoginOrPasscode(componentId);
  else if (isTab(id)) goToTab(id);
  else navigate(componentId, component, "", { processedDeepLink: url });
}

function* processDeepLinkSaga(url: string, componentId: string) {
  if (!url) return;
  const duration = timeSince(url);
  if (duration !== undefined) {
    yield* put({ type: CLEAR_DEEPLINK });
    yield* put({ type: STOP_DEEPLINK, payload: { url, duration } });
    return;
  }

  const { host = "", pathname = "" } = deepLinkParse(url);
  const linkKey = host + pathname;
  const createHandlerAction = deepLinkActionRegistry.getActionByLink(linkKey);
  const origin = yield* select(getDeepLinkOrigin, url);
  if (createHandlerAction) {
    if (yield* mustWaitForPin(linkKey, origin)) return;
    yield* takeLink(url, componentId);
    yield* put(createHandlerAction(componentId, url, origin));
    return;
  }
  const found = findScreen(url);
  const notFound = (yield* isEverythingLoaded()) ? findScreen("system/screenNotFound") : null;
  const refusal = found && findRefusal(found, origin);
  const screen = found && !refusal ? found : notFound;
  // The link stays in the state, for the next screen.
  if (!screen) return;
  if (!found) warnDevelopers(`Neither a screen nor a handler is registered for ${url}`);
  if (refusal) warnDevelopers(`The screen of ${url} ${refusal}`);
  if (!isSignInScreen(screen.component) && (yield* isBlockedByLock(origin))) return;
  yield* takeLink(url, componentId);
  yield* open(screen, componentId, url);
}

/** Returns null if no link is waiting. */
function* getWaitingLink() {
  const url = yield* select(getDeepLink);
  return url ? { url, origin: yield* select(getDeepLinkOrigin, url) } : null;
}

/**
 * Puts the link into the state, where the front screen finds it. Empties the state first, so that the screen notices a
 * repeated link.
 */
function* offerLink(link: WaitingLink) {
  const last = yield* getWaitingLink();
  if (last && mustLinkWait(last.url, last.origin)) processState.postponedLink = last;
  yield* put(setDeeplink({ url: null }));
  yield* put(setDeeplink(link));
}

/**
 * Waits until the app's screens are built again. Keeps links from outside meanwhile, since the customer may open the
 * app by a link just when it locks itself. Drops all other links: they come from screens that close now.
 */
function* waitForScreens(ends: readonly string[]) {
  for (;;) {
    const action = yield* take([deeplinkReceived.type, ...ends]);
    if (!deeplinkReceived.match(action)) break;
    if (isFromOutside(action.payload.origin)) yield* offerLink(action.payload);
  }
  // The first new screen may have dispatched `processDeeplink` while this saga was waiting here, and ignored it. So
  // offer the link again.
  const link = (yield* getWaitingLink()) ?? processState.postponedLink;
  processState.postponedLink = null;
  if (link) yield* offerLink(link);
}

function* handle(action: UnknownAction) {
  if (processDeeplink.match(action)) {
    yield* processDeepLinkSaga(action.payload.url, action.payload.componentId);
  } else if (deeplinkReceived.match(action)) {
    yield* offerLink(action.payload);
  } else if (action.type !== LOAD_USER_CONFIG) {
    yield* waitForScreens([APP_START_COMPLETED]);
  } else if (yield* select(getIsUnlocked)) {
    yield* waitForScreens([APP_START_COMPLETED, loadUserConfigFailure.type]);
  }
}

/** Handles links, and the actions that build new screens, one after the other. */
export function* watchProcessDeepLinkSaga() {
  for (;;) {
    const action = yield* take([deeplinkReceived, processDeeplink, APP_START, LOAD_USER_CONFIG, SIGN_OUT]);
    try {
      yield* handle(action);
    } catch (error) {
      logFailure("A link failed", error);
    }
  }
}

/** Warns developers if the feature that opens sensitive links isn't loaded. It can't report that itself. */
export function* checkSensitiveLink() {
  const isLoaded = yield* select((state: RootState) => Boolean(state["vimo-deeplink-mapping"]));
  if (!isLoaded) warnDevelopers("Nothing opens: the configuration lacks vimo-deeplink-mapping");
}
