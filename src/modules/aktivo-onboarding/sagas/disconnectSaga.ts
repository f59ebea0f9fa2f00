import { call, put, select } from "typed-redux-saga";
import * as tracker from "@/platform/tracker";
import * as actions from "../actions/aktivoActions";
import { answerInTime, inOwnAccount } from "../answerInTime";
import { getChangeDeviceAlert, getDisconnectGoogleFitAlert } from "../configSelectors";
import { logger } from "../logger";
import { getDeviceConfig } from "../selectors";
import type { TrackerDevice } from "../types";
import { showChangeDeviceAlert } from "./alerts";

/** True when the source has gone. */
function* release(device: TrackerDevice, ask: () => Promise<void>) {
  try {
    yield* call(answerInTime, ask);
    yield* put(actions.disconnectSuccess(device));
    return true;
  } catch (error) {
    logger.error(`Disconnect ${device} error: ${error}`);
    yield* put(actions.disconnectFailure(device));
    yield* put(actions.aktivoCallFailure("EXP-A01"));
    return false;
  }
}

/** Without a question. */
export function* disconnectTrakerSage({ payload }: { payload?: { device?: TrackerDevice } }) {
  const device = payload?.device;
  if (!device) return false;
  const platform = device.toLowerCase() as tracker.DevicePlatform;
  return yield* release(device, () => inOwnAccount(() => tracker.disconnectDevice(platform)));
}

export function* disconnectGoogleFitSaga() {
  if (!(yield* select(getDeviceConfig, "GoogleFit")).connected) return;
  if (!(yield* showChangeDeviceAlert(yield* select(getDisconnectGoogleFitAlert)))) return;
  yield* release("GoogleFit", tracker.disconnectGoogleFit);
}

/** Asks first. True when a partner's device has gone. */
export function* disconnectRequestSaga({ payload }: { payload?: { device?: TrackerDevice } }) {
  const device = payload?.device;
  if (!device) return false;
  if (device === "GoogleFit") {
    yield* disconnectGoogleFitSaga();
    return false;
  }
  if (!(yield* showChangeDeviceAlert(yield* select(getChangeDeviceAlert)))) return false;
  return yield* disconnectTrakerSage({ payload });
}
