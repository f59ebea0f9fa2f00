// Links of the app's own scheme, from the moment they arrive: each is kept in the state until the screen on top asks
// for it, and then carried out by a feature's own handler, or else by the screen that it names.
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
import { goToEntrance, isEntrance } from "./signIn";

export const deeplinkReceived = createAction<{ url: string; origin: Origin }>(DEEPLINK_RECEIVED);

/** The same link within this time is one tap that was heard twice. */
const REPEAT_MS = 2000;

/** Since the link was last carried out. Nothing when that is long ago. */
function timeSince(url: string): number | undefined {
  const { takenLinks } = processState;
  const now = performance.now();
  for (const [link, { time }] of takenLinks) {
    if (now - time > REPEAT_MS) takenLinks.delete(link);
  }
  const taken = takenLinks.get(url);
  return taken && now - taken.time;
}

/** Something takes the link, so it waits no longer. */
function* accept(url: string, componentId: string) {
  processState.takenLinks.set(url, { time: performance.now(), componentId });
  yield* put({ type: CLEAR_DEEPLINK });
}

/** The module and screen of a link such as "<scheme>://<module>/<screen>". Some names have a query of their own. */
function findScreen(url: string): FoundScreen | null {
  const [moduleName = "", screenName = ""] = url.replace(/^[^/?#]*:\/\//, "").split("/");
  const find = (name = "") => screenRegistry.findScreen(moduleName, name);
  return find(screenName) ?? find(screenName.split("?")[0]);
}

/** Why such a link doesn't open the screen, for who builds it. "" when it does. */
function whyRefused({ id, isOpenToAll, component }: FoundScreen, origin?: Origin): string {
  // The entrances decide for themselves whom they let in.
  if (isTab(id) || isEntrance(component)) return "";
  // It has no way back.
  if (component.bottomTabTextOptions?.key) return "was made for the tab bar, but is no tab in this configuration";
  return isOpenToAll || !isAnonymous(origin) ? "" : "isn't registered with isOpenToAll, as links from outside need it";
}

/** Before the sign-in or behind the lock, the link's feature may not be there yet. */
function* isEverythingLoaded() {
  return Boolean(yield* select(getToken)) && (yield* select(getIsUnlocked));
}

/** The customer has only to enter his PIN. */
const getIsLockedOut = (state: RootState): boolean => getIsLogin(state) && !getIsUnlocked(state);

/** Links from outside lead on after the PIN, and only then as him. Banners are for the screen before that. */
function* mustWaitForPin(linkKey: string, origin: Origin | undefined) {
  const isFree = isGuarded(linkKey) || linkKey === PRELOGIN_BANNER_LINK;
  return isFromOutside(origin) && !isFree && (yield* select(getIsLockedOut));
}

/**
 * Some screens act in the customer's name: they accept terms, or let a face in. Whoever holds his locked phone could
 * open them by a link.
 */
function* isForCustomerAlone(origin: Origin | undefined) {
  return isUntrusted(origin) && (yield* select(getIsLockedOut));
}

/** A tab's first screen is there already. */
function* open({ id, component }: FoundScreen, componentId: string, url: string) {
  if (isEntrance(component)) yield* goToEntrance(componentId);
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
    yield* accept(url, componentId);
    yield* put(createHandlerAction(componentId, url, origin));
    return;
  }
  const found = findScreen(url);
  const notFound = (yield* isEverythingLoaded()) ? findScreen("system/screenNotFound") : null;
  const refusal = found && whyRefused(found, origin);
  const screen = found && !refusal ? found : notFound;
  // Otherwise the link waits for the next screen.
  if (!screen) return;
  if (!found) warnDevelopers(`Neither a screen nor a handler is registered for ${url}`);
  if (refusal) warnDevelopers(`The screen of ${url} ${refusal}`);
  if (!isEntrance(screen.component) && (yield* isForCustomerAlone(origin))) return;
  yield* accept(url, componentId);
  yield* open(screen, componentId, url);
}

/** Nothing, when no link waits. */
function* getWaitingLink() {
  const url = yield* select(getDeepLink);
  return url ? { url, origin: yield* select(getDeepLinkOrigin, url) } : null;
}

/** Offers the link to the screen on top, also when it waits already. */
function* offer(link: WaitingLink) {
  const last = yield* getWaitingLink();
  if (last && mustLinkWait(last.url, last.origin)) processState.linkSetAside = last;
  yield* put(setDeeplink({ url: null }));
  yield* put(setDeeplink(link));
}

/**
 * Until the screens are built anew. Somebody may open the app by a link just when it locks itself, so what comes from
 * outside is kept meanwhile. All other links were made by screens that go.
 */
function* waitForScreens(ends: readonly string[]) {
  for (;;) {
    const action = yield* take([deeplinkReceived.type, ...ends]);
    if (!deeplinkReceived.match(action)) break;
    if (isFromOutside(action.payload.origin)) yield* offer(action.payload);
  }
  // The first of them has asked for the link while nobody listened.
  const link = (yield* getWaitingLink()) ?? processState.linkSetAside;
  processState.linkSetAside = null;
  if (link) yield* offer(link);
}

function* handle(action: UnknownAction) {
  if (processDeeplink.match(action)) {
    yield* processDeepLinkSaga(action.payload.url, action.payload.componentId);
  } else if (deeplinkReceived.match(action)) {
    yield* offer(action.payload);
  } else if (action.type !== LOAD_USER_CONFIG) {
    yield* waitForScreens([APP_START_COMPLETED]);
  } else if (yield* select(getIsUnlocked)) {
    yield* waitForScreens([APP_START_COMPLETED, loadUserConfigFailure.type]);
  }
}

/** One at a time. */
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

/** The feature that opens these links can't say by itself that the configuration lacks it. */
export function* checkSensitiveLink() {
  const isLoaded = yield* select((state: RootState) => Boolean(state["vimo-deeplink-mapping"]));
  if (!isLoaded) warnDevelopers("Nothing opens: the configuration lacks vimo-deeplink-mapping");
}
