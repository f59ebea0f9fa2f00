import { call, put, type SagaGenerator, select } from "typed-redux-saga";
import { rememberPage } from "@/platform/navigation/rememberPage";
import * as tracker from "@/platform/vendors/tracker";
import { getChangeDeviceAlert, getDisconnectGoogleFitAlert } from "@/src/shared/tracker/configSelectors";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import * as actions from "../actions/aktivoActions";
import { otherWatch } from "../deviceRules";
import { logger } from "../logger";
import { withOwnAccount } from "../ownAccount";
import { withTrackerTimeout } from "../withTrackerTimeout";
import { showChangeDeviceAlert, showRedirectSettingAlert } from "./alerts";
import { ensureSignedIn } from "./signInSaga";
import { withSourceSpinner } from "./statusSaga";

/**
 * Disconnects the source by `request`, and returns true if that succeeds. `isHere` returns true while the customer
 * waits for the result. If they have left, only the settings screen shows a failure, because the error message doesn't
 * name the source.
 */
function* disconnect(
  device: TrackerDevice,
  request: () => Promise<void>,
  isHere: () => boolean,
): SagaGenerator<boolean> {
  try {
    yield* call(withTrackerTimeout, request);
    yield* put(actions.disconnectSuccess(device));
    return true;
  } catch (error) {
    logger.error(`Disconnect ${device} error: ${error}`);
    yield* put(actions.disconnectFailure(device));
    yield* put(actions.aktivoCallFailure("EXP-A01", isHere()));
    return false;
  }
}

function* disconnectWatch(device: TrackerDevice, isHere: () => boolean): SagaGenerator<boolean> {
  yield* ensureSignedIn();
  const platform = device.toLowerCase() as tracker.DevicePlatform;
  return yield* disconnect(device, () => withOwnAccount(() => tracker.disconnectDevice(platform)), isHere);
}

/**
 * Disconnects a watch without asking the customer. They aren't waiting for the result, so only the settings screen
 * shows a failure.
 */
export function* disconnectTrakerSage({ payload }: { payload?: { device?: TrackerDevice } }) {
  const device = payload?.device;
  if (!device) return false;
  return yield* withSourceSpinner(
    device,
    disconnectWatch(device, () => false),
  );
}

function* disconnectGoogleFitSaga() {
  if (!(yield* select(getDeviceConfig, "GoogleFit")).connected) return;
  if (!(yield* showChangeDeviceAlert(yield* select(getDisconnectGoogleFitAlert)))) return;
  yield* withSourceSpinner("GoogleFit", disconnect("GoogleFit", tracker.disconnectGoogleFit, rememberPage()));
}

/**
 * Asks the customer first. Returns true if a partner's device is disconnected, and always false for the phone's own
 * source.
 */
export function* disconnectRequestSaga({ payload }: { payload?: { device?: TrackerDevice } }) {
  const device = payload?.device;
  if (!device) return false;
  if (device === "AppleHealth" || device === "GoogleFit") {
    // iOS: apps can't give a permission back. The customer has to do that in the phone's settings.
    yield* device === "GoogleFit" ? disconnectGoogleFitSaga() : showRedirectSettingAlert();
    return false;
  }
  if (!(yield* showChangeDeviceAlert(yield* select(getChangeDeviceAlert)))) return false;
  return yield* withSourceSpinner(device, disconnectWatch(device, rememberPage()));
}

/** Returns false if the other watch stays connected, because the customer keeps it or the request fails. */
export function* disconnectOtherWatch(device: TrackerDevice) {
  const rival = otherWatch[device];
  if (!rival || !(yield* select(getDeviceConfig, rival)).connected) return true;
  return yield* disconnectRequestSaga({ payload: { device: rival } });
}
