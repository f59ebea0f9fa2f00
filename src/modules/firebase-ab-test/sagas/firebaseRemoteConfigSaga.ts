// Fetches the parameters of A/B tests after each start of the app.
import { call, put, select, takeLatest } from "typed-redux-saga";
import { APP_START_COMPLETED } from "@/framework/actionTypes";
import { fetchRemoteConfig } from "@/platform/vendors/remoteConfig";
import { getRemoteConfigsIntervalInSec } from "@/src/shared/analytics/experimentSelectors";
import { guardedForDebug } from "@/src/utils/guardedForDebug";
import {
  fetchRemoteConfigDebugStart,
  fetchRemoteConfigStart,
  fetchRemoteConfigSuccess,
} from "../actions/configActions";
import { logger } from "../log";

function* fetchParameters(cacheSeconds: number) {
  const remoteConfigs = yield* call(fetchRemoteConfig, cacheSeconds);
  yield* put(fetchRemoteConfigSuccess({ remoteConfigs }));
}

const initRemoteConfig = guardedForDebug(
  logger,
  "Remote Config for Firebase: Init Remote Config",
  function* initRemoteConfig() {
    yield* fetchParameters(yield* select(getRemoteConfigsIntervalInSec));
  },
);

const initRemoteConfigDebug = guardedForDebug(
  logger,
  "Remote Config Debug for Firebase: Init Remote Config",
  function* initRemoteConfigDebug() {
    yield* fetchParameters(0);
  },
);

export function* firebaseRemoteConfigSaga() {
  yield* takeLatest(APP_START_COMPLETED, function* start() {
    yield* put(fetchRemoteConfigStart());
  });
  yield* takeLatest(fetchRemoteConfigStart, initRemoteConfig);
  yield* takeLatest(fetchRemoteConfigDebugStart, initRemoteConfigDebug);
}
