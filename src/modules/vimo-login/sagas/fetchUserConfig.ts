// Loads the customer's configuration. If the device has a usable copy, applies that first, and then fetches a new one
// in the background.
import { call, put, select } from "typed-redux-saga";
import {
  FETCH_USER_CONFIG_FROM_SERVER_REQUEST,
  FETCH_USER_CONFIG_REQUEST,
  POLICY_FOUND,
} from "@/framework/actionTypes";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import type { Action } from "@/framework/state";
import { getCachedPostLogin, getCachedSystemStatus } from "@/framework/system/configCaches";
import { fallbackAppConfig } from "@/framework/system/fallbackAppConfig";
import { getLanguage } from "@/framework/system/getLanguage";
import {
  getFetchTime,
  getPostLoginModuleConfigVersion,
  selectDeviceVersion,
  selectSystemStatus,
} from "@/framework/system/systemSelectors";
import type { ConsumerLogin, UserConfig } from "@/framework/system/types";
import { logger, POST_LOGIN } from "@/net/auth/loginLog";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { type SerializedError, serializeError } from "@/net/serializeError";
import { app } from "@/platform/device/device";
import { openUrl } from "@/platform/links/links";
import { BEFORE_LOGIN_SCREEN_NAME } from "@/src/modules/main/definition";
import { getPersistConsumerLogin, getPersistConsumerLoginDeviceVersion } from "@/src/shared/identity/selectors";
import { fetchPostLoginConfigError, fetchUserConfigFailure, fetchUserConfigStarted } from "../actions/userActions";
import { fetchUserConfig, readReasonCode } from "../services/userService";
import { setUserConfigToState } from "./applyUserConfig";

/**
 * Returns the copy on the device, with the customer's record from the state. Returns undefined if there is none, or if
 * another version of the app has stored it.
 */
function* readCopy() {
  const consumerLogin = yield* select(getPersistConsumerLogin);
  const writtenBy = yield* select(getPersistConsumerLoginDeviceVersion);
  const copy = yield* call(getCachedPostLogin);
  const isUsable = writtenBy === app.version && selectDeviceVersion(copy) === app.version && !selectSystemStatus(copy);
  if (!copy || !consumerLogin || !isUsable) return undefined;
  const status = yield* call(getCachedSystemStatus);
  const customer = { ...consumerLogin, isCache: true } as ConsumerLogin;
  return { ...copy, consumerLogin: customer, ...status } satisfies UserConfig;
}

function* fetchUserConfigFromServer(needsFetchTime: boolean, forceUpdate?: boolean) {
  const version = yield* select(getPostLoginModuleConfigVersion);
  const fetchTime = needsFetchTime ? yield* select(getFetchTime) : null;
  const config = yield* call(fetchUserConfig, version, fetchTime);
  yield* setUserConfigToState(config, forceUpdate);
}

/**
 * Opens the page that explains why the customer was refused. The PIN screen closes first, because its question about
 * the terms would cover the page.
 */
function* showRefusalReason(reasonCode: string) {
  const { loginErrorDeepLink } = fallbackAppConfig.moduleConfig.modules["app-start-failure"];
  const language = yield* select(getLanguage);
  const values = { language, reasonCode: encodeURIComponent(reasonCode) };
  yield* call(setSimpleRoot, BEFORE_LOGIN_SCREEN_NAME);
  yield* call(openUrl, deepLinkFormat(loginErrorDeepLink, language, values));
}

const describe = ({ status, message }: SerializedError) =>
  status ? `statusCode: ${status}` : `with no res: ${message}`;

function* handleFailure(error: unknown) {
  const failure = serializeError(error);
  const duration = logger.measure(POST_LOGIN);
  logger.error(`Fetch error, ${describe(failure)}, duration: ${duration}ms`, POST_LOGIN);

  const reasonCode = yield* call(readReasonCode, error);
  if (reasonCode) return yield* showRefusalReason(reasonCode);
  yield* put(fetchUserConfigFailure(failure));
}

/**
 * Loads the customer's configuration. Returns false if that fails. If the customer was refused, they have seen the
 * reason by then.
 */
export function* fetchUserConfigSaga({ type }: Action) {
  yield* put(fetchUserConfigStarted());
  const requireFetchTime = type === FETCH_USER_CONFIG_REQUEST;
  try {
    // The copy doesn't have the policy that a page has just found.
    const copy = type === POLICY_FOUND ? undefined : yield* readCopy();
    if (copy) {
      yield* setUserConfigToState(copy);
      yield* put({ type: FETCH_USER_CONFIG_FROM_SERVER_REQUEST, payload: { requireFetchTime } });
    } else {
      yield* fetchUserConfigFromServer(requireFetchTime);
    }
    return true;
  } catch (error) {
    yield* handleFailure(error);
    return false;
  } finally {
    logger.clearMarks(POST_LOGIN);
  }
}

/** If this fails, the customer keeps the current configuration. */
export function* fetchUserConfigFromServerSaga({
  payload,
}: Action<{ requireFetchTime?: boolean; forceUpdate?: boolean }>) {
  try {
    yield* fetchUserConfigFromServer(payload?.requireFetchTime === true, payload?.forceUpdate);
  } catch (error) {
    logger.error(`Fetch error, ${describe(serializeError(error))}`, POST_LOGIN);
    yield* put(fetchPostLoginConfigError());
  }
}
