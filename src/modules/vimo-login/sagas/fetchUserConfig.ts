// Gets the customer's configuration: from the device when a usable copy is there, and then once more from the
// service, in the background.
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

/** The copy on the device, with the customer that the state has kept. One of another app version doesn't count. */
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

/** The page that says why the customer was refused. The passcode screen goes first: its terms would cover the page. */
function* explain(reasonCode: string) {
  const { loginErrorDeepLink } = fallbackAppConfig.moduleConfig.modules["app-start-failure"];
  const language = yield* select(getLanguage);
  const values = { language, reasonCode: encodeURIComponent(reasonCode) };
  yield* call(setSimpleRoot, BEFORE_LOGIN_SCREEN_NAME);
  yield* call(openUrl, deepLinkFormat(loginErrorDeepLink, language, values));
}

const describe = ({ status, message }: SerializedError) =>
  status ? `statusCode: ${status}` : `with no res: ${message}`;

function* fail(error: unknown) {
  const failure = serializeError(error);
  const duration = logger.measure(POST_LOGIN);
  logger.error(`Fetch error, ${describe(failure)}, duration: ${duration}ms`, POST_LOGIN);

  const reasonCode = yield* call(readReasonCode, error);
  if (reasonCode) return yield* explain(reasonCode);
  yield* put(fetchUserConfigFailure(failure));
}

/** False when there is none. A customer who was refused has been told why. */
export function* fetchUserConfigSaga({ type }: Action) {
  yield* put(fetchUserConfigStarted());
  const requireFetchTime = type === FETCH_USER_CONFIG_REQUEST;
  try {
    // It doesn't know what a page has just found.
    const copy = type === POLICY_FOUND ? undefined : yield* readCopy();
    if (copy) {
      yield* setUserConfigToState(copy);
      yield* put({ type: FETCH_USER_CONFIG_FROM_SERVER_REQUEST, payload: { requireFetchTime } });
    } else {
      yield* fetchUserConfigFromServer(requireFetchTime);
    }
    return true;
  } catch (error) {
    yield* fail(error);
    return false;
  } finally {
    logger.clearMarks(POST_LOGIN);
  }
}

/** The customer goes on with what is there, however this ends. */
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
