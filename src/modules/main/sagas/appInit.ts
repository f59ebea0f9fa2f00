// What comes first after every launch, once the saved state is there: it leads from the splash to the before-login
// screen.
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
import { getIsCutShort } from "@/src/shared/identity/selectors";
import { logFailure } from "../logFailure";
import { processState } from "../processState";
import { isResetAsked } from "../resetSwitch";
import { setLocale } from "../setLocale";
import { cleanRegistries } from "./cleanRegistries";
import { lockApp } from "./lockApp";
import { prepareSignOut } from "./signOut";

/** The secure store outlives the app on iOS. What a new installation finds there is of the last one. */
function* isNewInstallation() {
  if (os() !== "ios") return false;
  try {
    return !(yield* call(checkSysInt));
  } catch (error) {
    // Better an old sign-in, which the passcode guards, than no app.
    logFailure("Nobody knows whether the app was installed anew", error);
    return false;
  }
}

/**
 * A phone that was restored, or has another screen lock, may have lost the key of its secure store, and with it who was
 * signed in. The rest of him is still there, and nobody could sign him out.
 */
function* isForgotten() {
  return !(yield* select(getIsLogin)) && (yield* call(getCachedPostLogin)) !== null;
}

/** Whoever comes next finds nothing of a customer who has left, or who never quite came. */
function* seeOffLastCustomer() {
  const isNew = yield* isNewInstallation();
  const isThere = yield* select(isNew ? getIsLogin : getIsCutShort);
  const isLeaving = isThere || (yield* isForgotten()) || (yield* call(isResetAsked));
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

/** Android launches the app anew in a process that lives on, with everything that the customer had loaded. */
function forgetLastLaunch(): void {
  processState.hasTakenOpeningDynamicLink = false;
  dismissQuestions();
  screenRegistry.setBottomTabScreens([]);
  cleanRegistries();
}

/** iOS may start the app without the customer. */
async function comeToFront(): Promise<void> {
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
    yield* call(comeToFront);
    if (yield* select(getAppInitDone)) return;
  }
  yield* lockApp();
  if (yield* select(getAppInitDone)) {
    // The state still holds all of the customer. A whole sign-out empties it, and starts the app.
    if (yield* select(getIsCutShort)) return yield* put(signOut());
    yield* call(forgetLastLaunch);
  }

  yield* seeOffLastCustomer();
  yield* languageInit();
  yield* call(loadModules, getInitialModuleConfig());
  yield* put({ type: types.LOAD_DEVICE_INFO, payload: { shouldStartBeforeLoginScreen: true } });
  yield* put({ type: types.APP_INIT_DONE });
}
