// Reads information on the phone and its network, for the state and for the request headers.
import type { PayloadAction } from "@reduxjs/toolkit";
import { call, put, select } from "typed-redux-saga";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { getBuildNumber } from "@/framework/system/deviceInfoSelectors";
import { startAppFailure, storeBuildInfo } from "@/framework/system/stateActions";
import type { updateSystemIsConnected } from "@/framework/system/systemActions";
import { appInfoHeader } from "@/net/configHeaders";
import { setVimoHeaders } from "@/net/requestHeaders";
import { serializeError } from "@/net/serializeError";
import { readDevice } from "@/platform/device/device";
import { network } from "@/platform/http/network";
import { BEFORE_LOGIN_SCREEN_NAME } from "../definition";
import { logFailure } from "../logFailure";
import { processState } from "../processState";

function* readDeviceInfo() {
  const device = yield* call(readDevice);
  setVimoHeaders({
    DeviceID: device.deviceId,
    "User-Agent": device.userAgent,
    "X-JOV-APP-INFO": appInfoHeader(),
  });
  // The state still holds the build number of the app's last run.
  processState.knownBuildNumber ||= yield* select(getBuildNumber);
  yield* put(
    storeBuildInfo({
      applicationName: device.applicationName,
      readableVersion: device.readableVersion,
      model: device.model,
      os: device.systemName,
      systemVersion: device.systemVersion,
      emulatorFlag: device.isEmulator ? " (Emulator)" : "",
      agent: device.userAgent,
      buildNumber: device.buildNumber,
      version: device.version,
      uuid: device.uniqueId,
      deviceId: device.deviceId,
      deviceBrand: device.brand,
      deviceFontScale: device.fontScale,
      appBundleId: device.bundleId,
    }),
  );
}

/** Replaces the splash screen with the before-login screen. */
function* beforeLogin() {
  processState.isBeforeLoginDue = false;
  try {
    yield* call(setSimpleRoot, BEFORE_LOGIN_SCREEN_NAME);
  } catch (error) {
    yield* put(startAppFailure({ error: serializeError(error) }));
  }
}

/**
 * Runs again at each return to the app, and that cancels the last run. `isBeforeLoginDue` makes sure that the first
 * screen appears anyway.
 */
export function* loadDeviceInfo({ payload }: PayloadAction<{ shouldStartBeforeLoginScreen?: boolean } | undefined>) {
  if (payload?.shouldStartBeforeLoginScreen) processState.isBeforeLoginDue = true;
  try {
    yield* readDeviceInfo();
  } catch (error) {
    // The app works without this information.
    logFailure("The device couldn't be read", error);
  }
  if (processState.isBeforeLoginDue) yield* beforeLogin();
}

export function* loadDeviceNetworkInfo({ payload }: ReturnType<typeof updateSystemIsConnected>) {
  const { carrier, ipAddress } = payload === true ? yield* call(network) : { carrier: "", ipAddress: "" };
  yield* put(storeBuildInfo({ deviceCarrier: carrier, clientIpAddr: ipAddress }));
}
