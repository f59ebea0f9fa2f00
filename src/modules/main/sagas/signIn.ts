// Leads to the sign-in page and to the passcode.
import { call, put, select } from "typed-redux-saga";
import { BUILD_NUMBER_CHANGED } from "@/framework/actionTypes";
import { loadModules } from "@/framework/loadModules";
import { navigate, popTo, setSimpleRoot } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { appStart } from "@/framework/system/appActions";
import { getLanguage } from "@/framework/system/getLanguage";
import { clearDestination } from "@/framework/system/systemActions";
import { getReqHeaderXRequestedWith } from "@/framework/system/systemConfigSelectors";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { warnDevelopers } from "@/framework/warnDevelopers";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { getIsLogin } from "@/net/auth/authSelectors";
import { gaConfigClient, getSignInUrl } from "@/net/auth/loginConfigSelectors";
import { stringFormatter } from "@/net/stringFormatter";
import { app } from "@/platform/device/device";
import { findOpen, isOpen } from "@/platform/navigation/navigation";
import { clearCookies } from "@/platform/webView/webViews";
import { processState } from "../processState";
import { getPreLoginSaga } from "./preLoginConfig";
import { shouldContinueProcessDeeplink } from "./systemStatus";
import { showUnavailable } from "./unavailable";

const LOGIN_SCREEN = "vimo-login/login";
export const PASSCODE_SCREEN = "vimo-login/passcode";
const ENTRANCES = [DEFAULT_SCREEN_NAME, "system/beforeLogin", "vimo-login/home", LOGIN_SCREEN, PASSCODE_SCREEN];

/** What web pages stored for an earlier build of the app may not suit this one. Only a loaded feature can clear it. */
export function* clearWebStorageIfBuildNumberChanged() {
  const { knownBuildNumber } = processState;
  if (!knownBuildNumber || knownBuildNumber === app.build) return;
  processState.knownBuildNumber = app.build;
  yield* put({ type: BUILD_NUMBER_CHANGED });
}

/** Loads the features of the sign-in. False when maintenance or an upgrade ends the road, which the gate explains. */
export function* loadPreLoginModules() {
  const moduleConfig = yield* getPreLoginSaga();
  if (!(yield* shouldContinueProcessDeeplink())) return false;
  yield* call(loadModules, moduleConfig);
  yield* clearWebStorageIfBuildNumberChanged();
  return true;
}

/** Whoever shows already who he is goes on there, and keeps what he has typed. False when nobody does. */
function* returnTo(screenId: string) {
  const componentId = findOpen(screenId);
  if (componentId) yield* call(popTo, componentId);
  return componentId !== undefined;
}

/**
 * The page lets in whom it still knows, without a password: somebody may have ended the app between that page and the
 * tokens. It opens in any case.
 */
const forgetLastSignIn = () => clearCookies().catch(() => undefined);

/**
 * Opens the sign-in page on the stack of the screen that asked for it. If that has gone, the customer has signed in
 * meanwhile, and nothing opens.
 */
export function* goToLogin(componentId: string) {
  if (yield* returnTo(LOGIN_SCREEN)) return;
  const screen = screenRegistry.getScreenByModuleScreen("vimo-login", "login");
  if (!screen) return yield* showUnavailable();
  yield* call(forgetLastSignIn);
  const language = yield* select(getLanguage);
  const signInUrl = yield* select(getSignInUrl);
  if (!signInUrl) warnDevelopers("The configuration has no vimo-login.ui.mainScreen.signInButton.url");
  navigate(componentId, screen.component, "", {
    loginUrl: yield* select(gaConfigClient),
    webViewUrl: stringFormatter(signInUrl ?? "", { language }),
    headers: { reqHeaderXRequestedWith: yield* select(getReqHeaderXRequestedWith) },
    isHideBottomTabs: true,
    isHideTopbarCloseButton: true,
    isTopbarTransparent: false,
    externalLinks: ["/iam-fe/vimo/customer-support"],
  });
}

/** Links can name these screens like any other, but they work only on this road. No link gets past the splash. */
export const isEntrance = ({ screenId }: { screenId: string }): boolean => ENTRANCES.includes(screenId);

/** Who is in has nothing to do there. */
export function* goToEntrance(componentId: string) {
  if (yield* select(getIsUnlocked)) return;
  // As for the LOGIN button: what was given up on the way doesn't decide where this one ends.
  if (![LOGIN_SCREEN, PASSCODE_SCREEN].some(isOpen)) yield* put(clearDestination());
  if (yield* select(getIsLogin)) yield* goToPasscode();
  else yield* goToLogin(componentId);
}

/** The passcode stands before a locked app. Who has entered it for a single page is still in. */
export function* goToPasscode() {
  if (yield* returnTo(PASSCODE_SCREEN)) return;
  if (!(yield* select(getIsUnlocked))) return yield* call(setSimpleRoot, PASSCODE_SCREEN);
  yield* put(appStart({ useAppConfigFromState: true, clearBottomTabs: true, asksForPasscode: true }));
}
