// Starts the app: all features are loaded afresh, and the first screen becomes the root.
import type { PayloadAction } from "@reduxjs/toolkit";
import { END } from "redux-saga";
import { call, put, select } from "typed-redux-saga";
import { DISMISS_ALL_OVERLAY, SIGN_OUT_COMPLETED } from "@/framework/actionTypes";
import { initModule, loadModules } from "@/framework/loadModules";
import { resetNavigation } from "@/framework/navigation/resetNavigation";
import * as registries from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import type { AppStartOptions } from "@/framework/system/appActions";
import { logger } from "@/framework/system/logger";
import { getModules } from "@/framework/system/moduleConfigSelectors";
import { fetchPreLoginConfigSuccess, startAppFailure } from "@/framework/system/stateActions";
import { getPreLoginModuleConfig } from "@/framework/system/systemSelectors";
import { plainFailure } from "@/net/plainFailure";
import { definition } from "../definition";
import { fallbackAppConfig } from "../fallbackAppConfig";
import { getPreLoginSaga } from "./preLoginConfig";

/**
 * Forgets what the features registered, and ends their workflows. That of the system is there again at the end,
 * whatever the next configuration says: without it nobody would hear that the start failed, or the retry.
 */
export function cleanRegistries(): void {
  registries.actionRegistry.clearAll();
  registries.deepLinkActionRegistry.clearAll();
  registries.logRegistry.clearAll();
  registries.signOutRegistry.clearAll();
  registries.sagaRegistry.clearAll();
  store.dispatch(END);
  registries.screenRegistry.clearAll();
  registries.clearAllComponentRegistry();
  registries.homePagePopUpRegistry.resetAll();
  initModule(definition.moduleName);
}

/**
 * Once the registries are clean, the workflow that this step belongs to has ended. The step itself goes on, but a
 * `take` in it would end it as well.
 */
export function* appStart({ type, payload }: PayloadAction<AppStartOptions | undefined>) {
  try {
    yield* put({ type: DISMISS_ALL_OVERLAY });
    const moduleConfig = yield* getPreLoginSaga(payload?.useAppConfigFromState);
    if (getModules(moduleConfig).length === 0) throw new Error("There is no configuration to start from");
    yield* call(cleanRegistries);
    yield* call(loadModules, moduleConfig);
    const clearBottomTabs = payload?.clearBottomTabs || type === SIGN_OUT_COMPLETED;
    yield* call(resetNavigation, moduleConfig, clearBottomTabs);
  } catch (error) {
    const failure = plainFailure(error);
    logger.error(`The app couldn't start: ${JSON.stringify(failure)}`);
    yield* put(startAppFailure({ error: failure }));
  }
}

/** Shows the start-failure screen, whose Retry starts the app again. */
export function* appStartFailureSaga() {
  yield* put(fetchPreLoginConfigSuccess(fallbackAppConfig));
  const moduleConfig = yield* select(getPreLoginModuleConfig);
  yield* call(loadModules, moduleConfig);
  yield* call(resetNavigation, moduleConfig);
}
