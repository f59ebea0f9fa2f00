// Reads which sources are connected, and uploads the phone's steps.
import dayjs from "dayjs";
import { call, put, type SagaGenerator, select } from "typed-redux-saga";
import { digest } from "@/platform/crypto/digest";
import { androidApiLevel, os } from "@/platform/device/os";
import * as tracker from "@/platform/vendors/tracker";
import { TrackerDevices } from "@/src/shared/tracker/devices";
import {
  getAktivoAgreedTnc,
  getChosenWatch,
  getDeviceConfig,
  getPhoneOwner,
  getTrackerAccountId,
} from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import * as actions from "../actions/aktivoActions";
import { otherWatch } from "../deviceRules";
import { logger } from "../logger";
import { uploadSteps, withOwnAccount } from "../ownAccount";
import { withTrackerTimeout } from "../withTrackerTimeout";

const { AppleHealth, GoogleFit } = TrackerDevices;

/** Shows the source's spinner while `work` runs. Hides it even if `work` fails or is cancelled. */
export function* withSourceSpinner<T>(device: TrackerDevice, work: SagaGenerator<T>) {
  yield* put(actions.setIsBusy({ device, isBusy: true }));
  try {
    return yield* work;
  } finally {
    yield* put(actions.setIsBusy({ device, isBusy: false }));
  }
}

/** Resolves with false if the check fails or takes too long. */
async function check(name: string, request: () => Promise<boolean>): Promise<boolean> {
  try {
    return await withTrackerTimeout(request);
  } catch (error) {
    logger.error(`${name} failed: ${error}`);
    return false;
  }
}

/**
 * Returns true if this customer has connected the phone. The phone's permission alone isn't enough: an earlier customer
 * may have granted it.
 */
function* isOwnPhone() {
  const owner = yield* select(getPhoneOwner);
  return owner !== "" && owner === (yield* call(digest, yield* select(getTrackerAccountId)));
}

/** Records that this customer has connected the phone. Call it after the permission prompts. */
export function* setPhoneOwner() {
  yield* put(actions.phoneConnected({ owner: yield* call(digest, yield* select(getTrackerAccountId)) }));
}

export function* isIOSPermissionGranted() {
  const connected =
    os() === "ios" && (yield* isOwnPhone()) && (yield* call(check, "isPermissionGranted", tracker.isPermissionGranted));
  yield* put(actions.fetchConnectInfoSuccess({ device: AppleHealth, connected }));
  return connected;
}

/** Android 10 and later: the app needs the activity permission, too. */
async function mayReadGoogleFit(): Promise<boolean> {
  const isGranted = await tracker.isGoogleFitPermissionGranted();
  if (androidApiLevel() < 29) return isGranted;
  return (await tracker.isActivityRecognitionPermissionForAndroidQGranted()) && isGranted;
}

export function* isAndroidPermissionGranted() {
  const isAndroid = os() === "android";
  const isPlayStorePackageInstalled =
    !isAndroid || (yield* call(check, "isPlayStorePackageInstalled", tracker.isPlayStorePackageInstalled));
  const connected =
    isAndroid && (yield* isOwnPhone()) && (yield* call(check, "isGoogleFitPermissionGranted", mayReadGoogleFit));
  yield* put(actions.fetchConnectInfoSuccess({ device: GoogleFit, connected, isPlayStorePackageInstalled }));
  return connected;
}

/** Updates the status of the phone's own source. Returns true if it's connected. */
const isPhoneConnected = () => (os() === "ios" ? isIOSPermissionGranted() : isAndroidPermissionGranted());

// ---- partners' watches ----

const watches: readonly TrackerDevice[] = ["Garmin", "Fitbit", "GoogleFitCloud"];

/** Converts the tracker's name of a device. "googlefitcloud" may contain capitals. */
function deviceOf(platform: string): TrackerDevice | undefined {
  if (platform === "garmin") return "Garmin";
  if (platform === "fitbit") return "Fitbit";
  return platform.toLowerCase() === "googlefitcloud" ? "GoogleFitCloud" : undefined;
}

/** Ends the loading state of devices that the tracker hasn't reported. They keep their last status. */
function* endLoading() {
  for (const device of watches) {
    const { loading, connected, revoked } = yield* select(getDeviceConfig, device);
    if (loading) yield* put(actions.fetchConnectInfoSuccess({ device, connected, revoked }));
  }
}

/**
 * Disconnects the watch that wasn't chosen last, if both are connected. That happens if a partner's page stays open in
 * the phone's browser, and the customer signs in there after they have chosen the other watch.
 */
function* keepChosenWatch() {
  const chosen = yield* select(getChosenWatch);
  const rival = chosen && otherWatch[chosen];
  if (!rival || !(yield* select(getDeviceConfig, chosen)).connected) return;
  if ((yield* select(getDeviceConfig, rival)).connected) yield* put(actions.disconnectTracker({ device: rival }));
}

export function* checkOtherDevicesConnected() {
  try {
    const devices = yield* call(() => withTrackerTimeout(() => withOwnAccount(tracker.loadConnectedDevice)));
    for (const { platform, connectionStatus } of devices) {
      const device = deviceOf(platform);
      const connected = connectionStatus === "connected";
      const revoked = connectionStatus === "revoked";
      if (device) yield* put(actions.fetchConnectInfoSuccess({ device, connected, revoked }));
      else if (connected) logger.warn(`The tracker names a watch that the app doesn't know: ${platform}`);
    }
  } catch (error) {
    logger.error(`Fetch other devices connected error: ${error}`);
  }
  yield* endLoading();
  yield* keepChosenWatch();
}

export function* fetchConnectInfoSaga() {
  try {
    yield* isPhoneConnected();
    yield* checkOtherDevicesConnected();
  } catch (error) {
    logger.error(`Fetch connect info error: ${error}`);
    yield* put(actions.fetchConnectInfoFailure());
    yield* put(actions.aktivoCallFailure("EXP-A01"));
  }
}

// ---- upload ----

export function* syncAktivoDataSaga() {
  // Checks the permission each time: the customer can change it outside the app.
  if (!(yield* isPhoneConnected()) || !(yield* select(getAktivoAgreedTnc))) return;
  try {
    yield* call(uploadSteps);
    yield* put(actions.syncAktivoSuccess({ lastSyncTime: dayjs().format() }));
  } catch (error) {
    logger.error(`Sync Aktivo data error: ${error}`);
  }
}
