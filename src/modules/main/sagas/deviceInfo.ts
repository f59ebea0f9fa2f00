// What the app knows of the phone and its network: kept in the state, and told to the servers.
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
  // The record still holds what the last run of the app stored.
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

/** Takes the splash's place. */
function* beforeLogin() {
  processState.isBeforeLoginDue = false;
  try {
    yield* call(setSimpleRoot, BEFORE_LOGIN_SCREEN_NAME);
  } catch (error) {
    yield* put(startAppFailure({ error: serializeError(error) }));
  }
}

/** Runs at each return to the app, too, and may then end the run that still has the first screen to show. */
export function* loadDeviceInfo({ payload }: PayloadAction<{ shouldStartBeforeLoginScreen?: boolean } | undefined>) {
  if (payload?.shouldStartBeforeLoginScreen) processState.isBeforeLoginDue = true;
  try {
    yield* readDeviceInfo();
  } catch (error) {
    // The app works without.
    logFailure("The device couldn't be read", error);
  }
  if (processState.isBeforeLoginDue) yield* beforeLogin();
}

export function* loadDeviceNetworkInfo({ payload }: ReturnType<typeof updateSystemIsConnected>) {
  const { carrier, ipAddress } = payload === true ? yield* call(network) : { carrier: "", ipAddress: "" };
  yield* put(storeBuildInfo({ deviceCarrier: carrier, clientIpAddr: ipAddress }));
}
