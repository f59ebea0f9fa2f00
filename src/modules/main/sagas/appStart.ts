// Starts the app: loads the features of the public configuration, and shows the first screen.
import type { PayloadAction } from "@reduxjs/toolkit";
import { call, put, select } from "typed-redux-saga";
import { DISMISS_ALL_OVERLAY, FETCH_USER_CONFIG_REQUEST, SIGN_OUT_COMPLETED } from "@/framework/actionTypes";
import { loadModules } from "@/framework/loadModules";
import { dismissAllOverlays } from "@/framework/navigation/navigationService";
import { resetNavigation } from "@/framework/navigation/resetNavigation";
import type { AppStartOptions } from "@/framework/system/appActions";
import { fallbackAppConfig } from "@/framework/system/fallbackAppConfig";
import { getModules } from "@/framework/system/moduleConfigSelectors";
import { fetchPreLoginConfigSuccess, startAppFailure } from "@/framework/system/stateActions";
import { getPreLoginModuleConfig } from "@/framework/system/systemSelectors";
import type { ModuleConfig } from "@/framework/system/types";
import { serializeError } from "@/net/serializeError";
import { getIsPasscodeMissing } from "@/src/shared/identity/selectors";
import { definition } from "../definition";
import { logFailure } from "../logFailure";
import { cleanRegistries, unregisterCustomerScreens } from "./cleanRegistries";
import { lockApp } from "./lockApp";
import { getPreLoginSaga } from "./preLoginConfig";
import { clearWebStorageIfBuildNumberChanged } from "./signIn";

const PASSCODE = { module: "vimo-login", screen: "passcode" };
const BEFORE_LOGIN = { module: definition.moduleName, screen: "beforeLogin" };

/** Asks the customer to create a PIN. The app has started again after the sign-in, before they had done so. */
function* finishSignIn(moduleConfig: ModuleConfig) {
  yield* call(resetNavigation, { ...moduleConfig, entryPoint: PASSCODE }, true);
  // The configuration loads while the customer creates the PIN.
  yield* put({ type: FETCH_USER_CONFIG_REQUEST });
}

/**
 * Loads the features and shows the first screen. Don't add a `take` after `cleanRegistries`: that call ends the root
 * saga, and the `take` would then end this saga, too.
 */
export function* appStart({ type, payload }: PayloadAction<AppStartOptions | undefined>) {
  try {
    yield* lockApp();
    yield* put({ type: DISMISS_ALL_OVERLAY });
    // Closes the overlays now, because the configuration can take a while to load.
    yield* call(dismissAllOverlays);
    const moduleConfig = yield* getPreLoginSaga(payload?.useAppConfigFromState);
    if (getModules(moduleConfig).length === 0) throw new Error("There is no configuration to start from");
    yield* call(cleanRegistries);
    yield* call(loadModules, moduleConfig);
    yield* clearWebStorageIfBuildNumberChanged();
    if (yield* select(getIsPasscodeMissing)) return yield* finishSignIn(moduleConfig);
    const clearBottomTabs = payload?.clearBottomTabs || type === SIGN_OUT_COMPLETED;
    const entryPoint = payload?.asksForPasscode ? PASSCODE : (moduleConfig.entryPoint ?? BEFORE_LOGIN);
    yield* call(resetNavigation, { ...moduleConfig, entryPoint }, clearBottomTabs);
  } catch (error) {
    logFailure("The app couldn't start", error);
    yield* put(startAppFailure({ error: serializeError(error) }));
  }
}

/** Shows the start-failure screen. Its retry button starts the app again. */
export function* appStartFailureSaga() {
  yield* put(fetchPreLoginConfigSuccess(fallbackAppConfig));
  const moduleConfig = yield* select(getPreLoginModuleConfig);
  yield* call(unregisterCustomerScreens);
  yield* call(loadModules, moduleConfig);
  yield* call(resetNavigation, moduleConfig);
}
