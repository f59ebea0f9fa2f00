// The phone and the installed app.
import * as Application from "expo-application";
import Constants from "expo-constants";
import * as Device from "expo-device";
import { markHandled } from "../markHandled";
import { getUserAgent } from "../webView/webViews";
import { fontScale, os } from "./os";

export interface AppInfo {
  readonly name: string;
  readonly version: string;
  readonly build: string;
  /** The package identifier. */
  readonly id: string;
}

export interface DeviceInfo {
  /** Stays the same for this phone as long as an app of the insurer's is installed. */
  uniqueId: string;
  applicationName: string;
  /** Version and build. */
  readableVersion: string;
  model: string;
  systemName: string;
  isEmulator: boolean;
  /** The web view's. */
  userAgent: string;
  buildNumber: string;
  version: string;
  systemVersion: string;
  /** The model's technical name. */
  deviceId: string;
  brand: string;
  fontScale: number;
  bundleId: string;
}

export const app: AppInfo = {
  name: Application.applicationName ?? "",
  version: Application.nativeApplicationVersion ?? "",
  build: Application.nativeBuildVersion ?? "",
  id: Application.applicationId ?? "",
};

async function uniqueId(): Promise<string> {
  return os() === "android" ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? "");
}

/** On Android Expo tells that of plain requests, "Dalvik/…", which web pages take for no browser. */
async function webViewAgent(): Promise<string> {
  const plain = (await Constants.getWebViewUserAgentAsync()) ?? "";
  // While the system updates its web view, there is none.
  return os() === "android" ? getUserAgent().catch(() => plain) : plain;
}

async function read(): Promise<DeviceInfo> {
  return {
    uniqueId: await uniqueId(),
    applicationName: app.name,
    readableVersion: `${app.version}.${app.build}`,
    model: Device.modelName ?? "",
    systemName: Device.osName ?? "",
    isEmulator: !Device.isDevice,
    userAgent: await webViewAgent(),
    buildNumber: app.build,
    version: app.version,
    systemVersion: Device.osVersion ?? "",
    deviceId: Device.modelId ?? Device.designName ?? "",
    brand: Device.brand ?? "",
    fontScale: fontScale(),
    bundleId: app.id,
  };
}

export const readDevice = (): Promise<DeviceInfo> => markHandled(read());

/**
 * Null, since nobody follows the customer. A vendor's package that does brings the id, and the question whether it may:
 * the stores refuse an app that could ask and never does.
 */
export const advertisingId = async (): Promise<string | null> => null;
