// Loads the public configuration, which names the features that the app starts with.
import { call, put, select } from "typed-redux-saga";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { fetchAppConfigFailure, fetchAppConfigStarted, fetchAppConfigSuccess } from "@/framework/system/appActions";
import * as configCaches from "@/framework/system/configCaches";
import { isVersionChanged } from "@/framework/system/isVersionChanged";
import { logger, PRE_LOGIN } from "@/framework/system/logger";
import { getModules } from "@/framework/system/moduleConfigSelectors";
import { fetchPreLoginConfigSuccess } from "@/framework/system/stateActions";
import {
  getPreLoginConfig,
  getPreLoginModuleConfig,
  getPreLoginModuleConfigVersion,
  selectDeviceVersion,
  selectModuleConfigVersion,
} from "@/framework/system/systemSelectors";
import type { PreLoginConfig } from "@/framework/system/types";
import { readConfiguration } from "@/net/readConfiguration";
import { serializeError } from "@/net/serializeError";
import { app } from "@/platform/device/device";
import { cachePreLogin, cacheSystemStatus } from "@/src/shared/identity/actions/authActions";
import { fetchAppConfig } from "../services/systemFetchService";

function* applyAppConfig(config: PreLoginConfig) {
  const version = selectModuleConfigVersion(config);
  logger.info(`Fetched profile version: ${version}`, PRE_LOGIN);
  yield* put(fetchAppConfigSuccess());
  if (!config.isCache) yield* put(cacheSystemStatus(config));
  if (!isVersionChanged(yield* select(getPreLoginConfig), config)) {
    if (version) logger.info("The app has this version already, so the configuration is ignored", PRE_LOGIN);
    else logger.warn("The configuration has no moduleConfig.version, so it's ignored", PRE_LOGIN);
    return;
  }
  yield* put(fetchPreLoginConfigSuccess(config));
  if (!config.isCache) yield* put(cachePreLogin({ ...config, deviceVersion: app.version }));
}

function* fetchAppConfigFromServer() {
  const reply = yield* call(fetchAppConfig, yield* select(getPreLoginModuleConfigVersion));
  if (reply.status !== 200) throw reply;
  const body = yield* call(reply.json);
  yield* applyAppConfig(readConfiguration(body));
}

/**
 * Resolves with the stored configuration and the last known system status. Resolves with undefined if there is none, or
 * if it comes from another version of the app, which may have other features.
 */
async function readStoredConfig(): Promise<PreLoginConfig | undefined> {
  const stored = await configCaches.getCachedPreLogin();
  const isUsable =
    getModules(stored?.moduleConfig).length > 0 &&
    selectModuleConfigVersion(stored) !== "bundle.local" &&
    selectDeviceVersion(stored) === app.version;
  return isUsable ? { ...stored, ...(await configCaches.getCachedSystemStatus()) } : undefined;
}

/** Throws if neither the service nor the device has a configuration. */
function* fetchAppConfigSaga() {
  yield* put(fetchAppConfigStarted());
  try {
    yield* fetchAppConfigFromServer();
  } catch (error) {
    const failure = serializeError(error);
    const stored = yield* call(readStoredConfig);
    const what = stored ? "Fetch error and fallback to cache" : "Fetch error";
    const { status = "", message = "" } = failure;
    const duration = logger.measure(PRE_LOGIN);
    const answer = `${message} from ${globalAppConfigs().appInfoApiUrl}`.trimStart();
    logger.error(`${what}, statusCode: ${status}, res: ${answer}, duration: ${duration}ms`, PRE_LOGIN);
    if (!stored) {
      yield* put(fetchAppConfigFailure({ error: failure }));
      throw error;
    }
    yield* applyAppConfig(stored);
  } finally {
    logger.clearMarks(PRE_LOGIN);
  }
}

/** Returns the public configuration. Fetches it first, unless `useAppConfigFromState` is true. */
export function* getPreLoginSaga(useAppConfigFromState = false) {
  if (!useAppConfigFromState) yield* fetchAppConfigSaga();
  return yield* select(getPreLoginModuleConfig);
}

/** Stores a fetched configuration, for starts while the service is down. */
export function* cachePreLoginSaga({ payload }: ReturnType<typeof cachePreLogin>) {
  yield* call(configCaches.cachePreLogin, { ...payload, isCache: true });
}
