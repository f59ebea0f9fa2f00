// Fetches the system status: whether the services are under maintenance, and whether the app needs an upgrade.
// `withAppUpdate` shows it, and the flows before the sign-in check it.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select, take } from "typed-redux-saga";
import {
  fetchSystemStatusFailure,
  fetchSystemStatusRequest,
  fetchSystemStatusStart,
  fetchSystemStatusSuccess,
} from "@/framework/system/appActions";
import * as configCaches from "@/framework/system/configCaches";
import { isFilled } from "@/framework/system/isFilled";
import { logger, SYSTEM_STATUS } from "@/framework/system/logger";
import { cancelAppUpgrade } from "@/framework/system/systemActions";
import {
  getAppVersion,
  getCancelAppUpgrade,
  getPreLoginModuleConfigVersion,
  getSystemStatus,
  getSystemStatusError,
} from "@/framework/system/systemSelectors";
import type { SystemStatusReply } from "@/framework/system/types";
import { serializeError } from "@/net/serializeError";
import { cacheSystemStatus } from "@/src/shared/identity/actions/authActions";
import { isShowUpgrade } from "../isShowUpgrade";
import { fetchSystemStatus } from "../services/systemFetchService";

export function* fetchSystemStatusSaga() {
  yield* put(fetchSystemStatusStart());
  try {
    const reply = yield* call(fetchSystemStatus, yield* select(getPreLoginModuleConfigVersion));
    if (reply.status !== 200) throw reply;
    const status = yield* call(reply.json);
    if (!isPlainObject(status)) throw new Error("The response has no system status");
    logger.info("Fetched system status", SYSTEM_STATUS);
    yield* put(fetchSystemStatusSuccess(status));
    yield* put(cacheSystemStatus(status));
  } catch (error) {
    const failure = serializeError(error);
    const duration = logger.measure(SYSTEM_STATUS);
    const { status = "", message = "" } = failure;
    logger.error(`Fetch error, statusCode: ${status}, res: ${message}, duration: ${duration}ms`, SYSTEM_STATUS);
    yield* put(fetchSystemStatusFailure({ error: failure }));
  } finally {
    logger.clearMarks(SYSTEM_STATUS);
  }
}

/** Stores the system status of a response, in the state and on the device. */
export function* cacheSystemStatusSaga({ payload }: ReturnType<typeof cacheSystemStatus>) {
  const { appVersion, systemStatus }: SystemStatusReply = payload;
  yield* put(fetchSystemStatusSuccess({ appVersion, systemStatus }));
  yield* call(configCaches.cacheSystemStatus, { appVersion, systemStatus });
}

/** Returns whether maintenance or an upgrade stops the customer. If the status service has failed, neither does. */
function* checkMaintenanceOrAppUpgrade() {
  if (isFilled(yield* select(getSystemStatusError)))
    return { isMaintenanceOrForceUpgrade: false, isShowUpgrade: false };
  if (!(yield* select(getSystemStatus))) {
    // The last configuration may have come without a status.
    yield* put(fetchSystemStatusRequest());
    yield* take([fetchSystemStatusSuccess, fetchSystemStatusFailure]);
  }
  const systemStatus = yield* select(getSystemStatus);
  const appVersion = yield* select(getAppVersion);
  return {
    isMaintenanceOrForceUpgrade:
      systemStatus?.status === "MAINTENANCE" || appVersion.statusCode === "MANDATORY_UPGRADE",
    isShowUpgrade: isShowUpgrade(appVersion, yield* select(getCancelAppUpgrade)),
  };
}

/**
 * Returns false during maintenance or if the app must be upgraded: `withAppUpdate` shows the reason. If an upgrade is
 * only advised, waits until the customer postpones it.
 */
export function* shouldContinueProcessDeeplink() {
  for (;;) {
    const status = yield* checkMaintenanceOrAppUpgrade();
    if (status.isMaintenanceOrForceUpgrade) return false;
    if (!status.isShowUpgrade) return true;
    // A newer status may no longer advise the upgrade. Then the upgrade page closes, and its button can't be pressed.
    const answer = yield* take([cancelAppUpgrade, fetchSystemStatusSuccess]);
    if (cancelAppUpgrade.match(answer)) return true;
  }
}
