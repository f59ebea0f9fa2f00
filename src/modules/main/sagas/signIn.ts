// Opens the sign-in page and the PIN screen.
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
import { findOpenScreenId, isScreenOpen } from "@/platform/navigation/navigation";
import { clearCookies } from "@/platform/webView/allWebViews";
import { processState } from "../processState";
import { getPreLoginSaga } from "./preLoginConfig";
import { shouldContinueProcessDeeplink } from "./systemStatus";
import { showUnavailable } from "./unavailable";

const LOGIN_SCREEN = "vimo-login/login";
export const PASSCODE_SCREEN = "vimo-login/passcode";
const ENTRANCES = [DEFAULT_SCREEN_NAME, "system/beforeLogin", "vimo-login/home", LOGIN_SCREEN, PASSCODE_SCREEN];

/**
 * After an app update, has the web pages' storage cleared, because it may not work with the new build. Call this only
 * after the features are loaded: one of them clears the storage.
 */
export function* clearWebStorageIfBuildNumberChanged() {
  const { knownBuildNumber } = processState;
  if (!knownBuildNumber || knownBuildNumber === app.build) return;
  processState.knownBuildNumber = app.build;
  yield* put({ type: BUILD_NUMBER_CHANGED });
}

/**
 * Loads the features that the sign-in needs. Returns false during maintenance or if the app must be upgraded. The
 * customer sees the reason then.
 */
export function* loadPreLoginModules() {
  const moduleConfig = yield* getPreLoginSaga();
  if (!(yield* shouldContinueProcessDeeplink())) return false;
  yield* call(loadModules, moduleConfig);
  yield* clearWebStorageIfBuildNumberChanged();
  return true;
}

/**
 * Goes back to the screen if it's open, so that the customer keeps what they have typed. Returns false if it isn't
 * open.
 */
function* goBackTo(screenId: string) {
  const componentId = findOpenScreenId(screenId);
  if (componentId) yield* call(popTo, componentId);
  return componentId !== undefined;
}

/**
 * Deletes all cookies. Otherwise the sign-in page could let the last customer in without a password, for example if the
 * app was killed before the tokens arrived. The page opens even if this fails.
 */
const clearLastSignIn = () => clearCookies().catch(() => undefined);

/**
 * Goes back to the sign-in page if it's open. Otherwise, opens it on top of the screen that asked for it. Nothing opens
 * if that screen has closed, for example because the customer has signed in meanwhile.
 */
export function* goToLogin(componentId: string) {
  if (yield* goBackTo(LOGIN_SCREEN)) return;
  const screen = screenRegistry.getScreenByModuleScreen("vimo-login", "login");
  if (!screen) return yield* showUnavailable();
  yield* call(clearLastSignIn);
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

/**
 * Returns true for the splash screen and the screens up to the PIN. Links can name them, but they only work if
 * `goToLoginOrPasscode` opens them.
 */
export const isSignInScreen = ({ screenId }: { screenId: string }): boolean => ENTRANCES.includes(screenId);

/** Opens the sign-in page or the PIN screen, as the customer needs it. Does nothing if the app is unlocked. */
export function* goToLoginOrPasscode(componentId: string) {
  if (yield* select(getIsUnlocked)) return;
  // Forgets the target of a link that the customer has given up, as the LOGIN button does.
  if (![LOGIN_SCREEN, PASSCODE_SCREEN].some(isScreenOpen)) yield* put(clearDestination());
  if (yield* select(getIsLogin)) yield* goToPasscode();
  else yield* goToLogin(componentId);
}

/**
 * Opens the PIN screen. If the customer has entered the PIN for a single page, the app is unlocked and has to start
 * again.
 */
export function* goToPasscode() {
  if (yield* goBackTo(PASSCODE_SCREEN)) return;
  if (!(yield* select(getIsUnlocked))) return yield* call(setSimpleRoot, PASSCODE_SCREEN);
  yield* put(appStart({ useAppConfigFromState: true, clearBottomTabs: true, asksForPasscode: true }));
}
