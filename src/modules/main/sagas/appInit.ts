// What comes first after every launch, once the saved state is there: it leads from the splash to the before-login
// screen.
import { call, put, select } from "typed-redux-saga";
import * as types from "@/framework/actionTypes";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { getInitialModuleConfig, loadModules } from "@/framework/loadModules";
import { screenRegistry } from "@/framework/registries";
import { checkSysInt } from "@/framework/system/checkSysInt";
import { getLanguage } from "@/framework/system/getLanguage";
import { getAppInitDone } from "@/framework/system/systemSelectors";
import { appState, onAppState } from "@/platform/appState";
import { getSetting, setSetting } from "@/platform/nativeSettings";
import { os } from "@/platform/os";
import { changeLocale } from "@/src/modules/vimo-profile/actions/profileActions";
import { logFailure } from "../logFailure";
import { setLocale } from "../setLocale";
import { cleanRegistries } from "./cleanRegistries";
import { dropUnfinishedSignIn, lockApp } from "./lockApp";

/** The secure store outlives the app on iOS. What a new installation finds there is of the last one. */
export function* checkSysInitSaga() {
  if (os() !== "ios") return;
  try {
    const hasRunBefore = yield* call(checkSysInt);
    if (!hasRunBefore) yield* put({ type: types.CLEAR_PERSISTED_DATA_FOR_REINSTALL });
  } catch (error) {
    // Better an old sign-in, which the passcode guards, than no app.
    logFailure("Nobody knows whether the app was installed anew", error);
  }
}

export function* languageInit() {
  const { deviceLanguage } = globalAppConfigs();
  const language = yield* select(getLanguage);
  if (!language) yield* put(changeLocale(deviceLanguage));
  yield* call(setLocale, language || deviceLanguage);
}

/** The customer can ask in the system's settings for everything to be forgotten. True when he had. */
export function* clearPersistedDataIfBundleSettingEnabled() {
  if (os() !== "ios") return false;
  try {
    if (String(yield* call(getSetting, "ResetData")) !== "1") return false;
    yield* put({ type: types.CLEAR_PERSISTED_DATA });
    yield* call(setSetting, "ResetData", "0");
    return true;
  } catch {
    // The switch was never touched.
    return false;
  }
}

/** Android launches the app anew in a process that lives on, with everything that the customer had loaded. */
function forgetLastLaunch(): void {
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
  yield* dropUnfinishedSignIn();
  if (yield* select(getAppInitDone)) yield* call(forgetLastLaunch);

  yield* checkSysInitSaga();
  yield* languageInit();
  if (yield* clearPersistedDataIfBundleSettingEnabled()) {
    yield* put({ type: types.APP_INIT });
    return;
  }
  yield* call(loadModules, getInitialModuleConfig());
  yield* put({ type: types.LOAD_DEVICE_INFO, payload: { shouldStartBeforeLoginScreen: true } });
  yield* put({ type: types.APP_INIT_DONE });
}
