// Runs after every launch, once the saved state is restored. Removes a customer who has to be signed out, and then
// replaces the splash screen with the before-login screen.
import { call, put, select } from "typed-redux-saga";
import * as types from "@/framework/actionTypes";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { getInitialModuleConfig, loadModules } from "@/framework/loadModules";
import { screenRegistry } from "@/framework/registries";
import { checkSysInt } from "@/framework/system/checkSysInt";
import { getCachedPostLogin } from "@/framework/system/configCaches";
import { getLanguage } from "@/framework/system/getLanguage";
import { getAppInitDone } from "@/framework/system/systemSelectors";
import { getIsLogin } from "@/net/auth/authSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { appState, onAppState } from "@/platform/device/appState";
import { os } from "@/platform/device/os";
import { dismissQuestions } from "@/platform/dialogs/questions";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { getWasInterrupted } from "@/src/shared/identity/selectors";
import { logFailure } from "../logFailure";
import { processState } from "../processState";
import { isResetRequested } from "../resetSwitch";
import { setLocale } from "../setLocale";
import { cleanRegistries } from "./cleanRegistries";
import { lockApp } from "./lockApp";
import { prepareSignOut } from "./signOut";

/** iOS: the secure store survives when the app is removed. A new installation must not use what it finds there. */
function* isNewInstallation() {
  if (os() !== "ios") return false;
  try {
    return !(yield* call(checkSysInt));
  } catch (error) {
    // Continues with an old sign-in, which the PIN protects. An error here would keep the app from starting.
    logFailure("Couldn't check whether this is a new installation", error);
    return false;
  }
}

/**
 * Returns true if the sign-in is lost, but the customer's stored configuration is still there. A restored phone or a
 * changed screen lock may have lost the key of the secure store. The customer can't sign out then, so the app has to
 * delete their data.
 */
function* isSignInLost() {
  return !(yield* select(getIsLogin)) && (yield* call(getCachedPostLogin)) !== null;
}

/**
 * Deletes the data of a customer who shouldn't be signed in any more: after an interrupted sign-in or sign-out, a new
 * installation, a lost sign-in or a requested reset.
 */
function* signOutLastCustomer() {
  const isNew = yield* isNewInstallation();
  const isLeaving =
    (yield* select(isNew ? getIsLogin : getWasInterrupted)) ||
    (yield* isSignInLost()) ||
    (yield* call(isResetRequested));
  if (isLeaving) yield* prepareSignOut();
  if (isNew) yield* put({ type: types.CLEAR_PERSISTED_DATA_FOR_REINSTALL });
  else if (isLeaving) yield* put({ type: types.CLEAR_PERSISTED_DATA });
}

function* languageInit() {
  const { deviceLanguage } = globalAppConfigs();
  const language = yield* select(getLanguage);
  if (!language) yield* put(changeLocale(deviceLanguage));
  yield* call(setLocale, language || deviceLanguage);
}

/** Removes the screens, links and sagas of the last launch. Android can launch the app again in the same process. */
function clearLastLaunch(): void {
  processState.hasTakenOpeningDynamicLink = false;
  dismissQuestions();
  screenRegistry.setBottomTabScreens([]);
  cleanRegistries();
}

/** Waits until the app is in front, because iOS can launch it in the background. */
async function waitUntilInFront(): Promise<void> {
  if (appState() !== "background") return;
  await new Promise<void>((resolve) => {
    const end = onAppState((state) => {
      if (state === "background") return;
      end();
      resolve();
    });
  });
}

export function* appInit() {
  if (os() === "ios") {
    yield* call(waitUntilInFront);
    if (yield* select(getAppInitDone)) return;
  }
  yield* lockApp();
  if (yield* select(getAppInitDone)) {
    // The state still holds the customer's data. A complete sign-out empties it and starts the app again.
    if (yield* select(getWasInterrupted)) return yield* put(signOut());
    yield* call(clearLastLaunch);
  }

  yield* signOutLastCustomer();
  yield* languageInit();
  yield* call(loadModules, getInitialModuleConfig());
  yield* put({ type: types.LOAD_DEVICE_INFO, payload: { shouldStartBeforeLoginScreen: true } });
  yield* put({ type: types.APP_INIT_DONE });
}
