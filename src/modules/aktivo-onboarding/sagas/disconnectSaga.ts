import { call, put, type SagaGenerator, select } from "typed-redux-saga";
import { rememberPlace } from "@/platform/navigation/place";
import * as tracker from "@/platform/tracker";
import { getChangeDeviceAlert, getDisconnectGoogleFitAlert } from "@/src/shared/tracker/configSelectors";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import * as actions from "../actions/aktivoActions";
import { answerInTime } from "../answerInTime";
import { rivals } from "../deviceRules";
import { logger } from "../logger";
import { inOwnAccount } from "../ownAccount";
import { showChangeDeviceAlert, showRedirectSettingAlert } from "./alerts";
import { beSignedIn } from "./signInSaga";
import { whileBusy } from "./statusSaga";

/** True when the source has gone. Where the customer hasn't asked for that, a failure would name no watch. */
function* release(device: TrackerDevice, ask: () => Promise<void>, isHere: () => boolean): SagaGenerator<boolean> {
  try {
    yield* call(answerInTime, ask);
    yield* put(actions.disconnectSuccess(device));
    return true;
  } catch (error) {
    logger.error(`Disconnect ${device} error: ${error}`);
    yield* put(actions.disconnectFailure(device));
    yield* put(actions.aktivoCallFailure("EXP-A01", isHere()));
    return false;
  }
}

function* releaseWatch(device: TrackerDevice, isHere: () => boolean): SagaGenerator<boolean> {
  yield* beSignedIn();
  const platform = device.toLowerCase() as tracker.DevicePlatform;
  return yield* release(device, () => inOwnAccount(() => tracker.disconnectDevice(platform)), isHere);
}

/** Without a question, so nobody waits for an answer. */
export function* disconnectTrakerSage({ payload }: { payload?: { device?: TrackerDevice } }) {
  const device = payload?.device;
  if (!device) return false;
  return yield* whileBusy(
    device,
    releaseWatch(device, () => false),
  );
}

function* disconnectGoogleFitSaga() {
  if (!(yield* select(getDeviceConfig, "GoogleFit")).connected) return;
  if (!(yield* showChangeDeviceAlert(yield* select(getDisconnectGoogleFitAlert)))) return;
  yield* whileBusy("GoogleFit", release("GoogleFit", tracker.disconnectGoogleFit, rememberPlace()));
}

/** Asks first. True when a partner's device has gone. */
export function* disconnectRequestSaga({ payload }: { payload?: { device?: TrackerDevice } }) {
  const device = payload?.device;
  if (!device) return false;
  if (device === "AppleHealth" || device === "GoogleFit") {
    // iOS lets no app give its permission back.
    yield* device === "GoogleFit" ? disconnectGoogleFitSaga() : showRedirectSettingAlert();
    return false;
  }
  if (!(yield* showChangeDeviceAlert(yield* select(getChangeDeviceAlert)))) return false;
  return yield* whileBusy(device, releaseWatch(device, rememberPlace()));
}

/** False when the customer keeps the other watch, or it can't be disconnected. */
export function* releaseRivalOf(device: TrackerDevice) {
  const rival = rivals[device];
  if (!rival || !(yield* select(getDeviceConfig, rival)).connected) return true;
  return yield* disconnectRequestSaga({ payload: { device: rival } });
}
