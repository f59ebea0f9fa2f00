// Returns what is known of the device and the build. Unknown values are "".
import type { RootState } from "../state";
import type { DeviceInfo } from "./types";

type Text = { [K in keyof DeviceInfo]-?: NonNullable<DeviceInfo[K]> extends string ? K : never }[keyof DeviceInfo];

const read = (field: Text) => (state: RootState) => state.persistedReducer?.deviceInfo?.[field] ?? "";

export const getBuildNumber = read("buildNumber");
/** Unique to this installation. */
export const getUUID = read("uuid");
export const getAppName = read("applicationName");
export const getReadableVersion = read("readableVersion");
export const getModel = read("model");
export const getSystemName = read("os");
export const getSystemVersion = read("systemVersion");
export const getEmulatorFlag = read("emulatorFlag");
export const getUserAgent = read("agent");
export const getVersion = read("version");
export const getDeviceCarrier = read("deviceCarrier");
/** Identifies the model, not the phone. */
export const getDeviceId = read("deviceId");
export const getDeviceBrand = read("deviceBrand");
export const getClientIpAddr = read("clientIpAddr");
export const getAppBundleId = read("appBundleId");
export const getDeviceFontScale = (state: RootState) => state.persistedReducer?.deviceInfo?.deviceFontScale ?? "";
