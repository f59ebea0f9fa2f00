// Describes the phone and the installed app.
import * as Application from "expo-application";
import Constants from "expo-constants";
import * as Device from "expo-device";
import { markHandled } from "../markHandled";
import { getUserAgent } from "../webView/allWebViews";
import { fontScale, os } from "./os";

export interface AppInfo {
  readonly name: string;
  readonly version: string;
  readonly build: string;
  /** The package identifier. */
  readonly id: string;
}

export interface DeviceInfo {
  /**
   * iOS: stays the same as long as one of the insurer's apps is installed. Android: the system's own id for the phone.
   */
  uniqueId: string;
  applicationName: string;
  /** The version and the build number. */
  readableVersion: string;
  model: string;
  systemName: string;
  isEmulator: boolean;
  /** The web view's user agent. */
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

/**
 * Resolves with the web view's user agent. Android: Expo only knows the one of plain requests, "Dalvik/…", which web
 * pages don't accept as a browser's.
 */
async function webViewAgent(): Promise<string> {
  const plain = (await Constants.getWebViewUserAgentAsync()) ?? "";
  // `getUserAgent` rejects while Android updates its web view.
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
 * Resolves with null, because the app doesn't track customers across apps. If a package needs the id, it must also ask
 * for the permission: the stores refuse apps that contain such a package and never ask.
 */
export const advertisingId = async (): Promise<string | null> => null;
