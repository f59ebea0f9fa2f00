// Starts the flows that take the customer into the app, and applies changes of their configuration later.
import { call, put, select, takeEvery, takeLatest } from "typed-redux-saga";
import * as types from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { loadUserConfigFailure } from "@/framework/system/appActions";
import * as caches from "@/framework/system/configCaches";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import * as auth from "@/src/shared/identity/actions/authActions";
import { getReloadConfigState } from "@/src/shared/identity/selectors";
import { guarded, latest } from "@/src/utils/guarded";
import { postLocalAuthLog } from "../services/userService";
import { fetchUserConfigFromServerSaga, fetchUserConfigSaga } from "./fetchUserConfig";
import { loginSuccess, passcodeSuccess, reloadUserConfigSaga } from "./loginFlows";
import { prepareLoadedFeatures } from "./prepareLoadedFeatures";

const HOME_SCREEN_ID = "vimo-home-revamp/home";

// ---- a changed configuration is only applied on the home screen, where the customer loses nothing ----

function* reloadModuleConfigSaga() {
  if (ScreenIdStack.getCurrentScreenId() === HOME_SCREEN_ID) yield* put({ type: types.LOAD_USER_CONFIG });
}

function* enterHomePageSaga() {
  const isRequired = (yield* select(getReloadConfigState)) === auth.RELOAD_CONFIG_REQUIRED;
  if (isRequired) yield* put({ type: types.LOAD_USER_CONFIG });
}

// ---- the copy on the device ----

function* cachePostLogin({ payload }: ReturnType<typeof auth.cachePostLogin>) {
  const copy = { ...payload, consumerLogin: {}, isCache: true };
  yield* call(caches.cachePostLogin, copy);
}

function* clearPostLoginCache() {
  yield* call(caches.cleanCachePostLogin);
}

function* localAuthLog() {
  // The customer is in the app, even if this report fails.
  yield* call(() => postLocalAuthLog("PIN").catch(() => undefined));
}

export function* userSaga() {
  yield* latest(types.FETCH_USER_CONFIG_REQUEST, fetchUserConfigSaga);
  yield* latest(fetchAccessTokenSuccess, loginSuccess);
  yield* latest(auth.localAuthPasscodeSuccess, passcodeSuccess);
  yield* latest(types.POLICY_FOUND, reloadUserConfigSaga);
  yield* latest(types.FETCH_USER_CONFIG_FROM_SERVER_REQUEST, fetchUserConfigFromServerSaga);
  yield* takeLatest(types.VIMO_HOME_REVAMP_APPEARED, guarded(enterHomePageSaga));
  yield* takeLatest(auth.reloadPostLoginConfigRequest, guarded(reloadModuleConfigSaga));
  yield* takeEvery(auth.reloadPostLoginConfigSuccess, guarded(prepareLoadedFeatures));
  yield* takeLatest(auth.cachePostLogin, guarded(cachePostLogin));
  // If the app can't be built from a configuration, its copy on the device must be deleted, too.
  const ends = [auth.CLEAR_CACHE_POST_LOGIN, loadUserConfigFailure.type];
  yield* takeLatest(ends, guarded(clearPostLoginCache));
  yield* takeLatest(auth.localAuthLog, guarded(localAuthLog));
}
