// The configuration before login: which features the app starts with.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select } from "typed-redux-saga";
import { fetchAppConfigFailure, fetchAppConfigStarted, fetchAppConfigSuccess } from "@/framework/system/appActions";
import { logger, PRE_LOGIN } from "@/framework/system/logger";
import { getModules } from "@/framework/system/moduleConfigSelectors";
import { fetchPreLoginConfigSuccess } from "@/framework/system/stateActions";
import {
  getPreLoginConfig,
  getPreLoginModuleConfig,
  getPreLoginModuleConfigVersion,
  selectModuleConfigStatus,
  selectModuleConfigVersion,
} from "@/framework/system/systemSelectors";
import type { PreLoginConfig } from "@/framework/system/types";
import { plainFailure } from "@/net/plainFailure";
import { fetchAppConfig } from "../services/systemFetchService";

const VALID = ["", "VALID", "VALID_IN_PERIOD"];

/** Whether the state has to take the fetched configuration. */
export function isVersionChanged(current: PreLoginConfig, fetched: PreLoginConfig): boolean {
  const version = selectModuleConfigVersion(fetched);
  const isNew = version !== "" && version !== selectModuleConfigVersion(current);
  return isNew || !VALID.includes(selectModuleConfigStatus(fetched));
}

/** Refuses what the app couldn't start from. */
function readAppConfig(body: unknown): PreLoginConfig {
  const config = isPlainObject(body) ? (body as PreLoginConfig) : {};
  if (!isPlainObject(config.moduleConfig?.modules) || getModules(config.moduleConfig).length === 0) {
    throw new Error("The configuration names no features");
  }
  return config;
}

function* takeAppConfig(config: PreLoginConfig) {
  logger.info(`Fetched profile version: ${selectModuleConfigVersion(config)}`, PRE_LOGIN);
  yield* put(fetchAppConfigSuccess());
  if (isVersionChanged(yield* select(getPreLoginConfig), config)) yield* put(fetchPreLoginConfigSuccess(config));
}

/** Fails when the service gives no configuration to start from. */
export function* fetchAppConfigSaga() {
  yield* put(fetchAppConfigStarted());
  try {
    const reply = yield* call(fetchAppConfig, yield* select(getPreLoginModuleConfigVersion));
    if (reply.status !== 200) throw reply;
    const body = yield* call(reply.json);
    yield* takeAppConfig(readAppConfig(body));
  } catch (error) {
    const failure = plainFailure(error);
    const duration = logger.measure(PRE_LOGIN);
    const { status, message } = failure;
    logger.error(`Fetch error, statusCode: ${status}, res: ${message}, duration: ${duration}ms`, PRE_LOGIN);
    yield* put(fetchAppConfigFailure({ error: failure }));
    throw error;
  } finally {
    logger.clearMarks(PRE_LOGIN);
  }
}

/** Fetches the configuration first, unless told to take the one that the state holds. */
export function* getPreLoginSaga(useAppConfigFromState = false) {
  if (!useAppConfigFromState) yield* fetchAppConfigSaga();
  return yield* select(getPreLoginModuleConfig);
}
