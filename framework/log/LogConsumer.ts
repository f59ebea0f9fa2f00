// Hands batches of records, with what is known of the device, to every registered appender.
import dayjs from "dayjs";
import { os } from "@/platform/device/os";
import { globalAppConfigs } from "../globalAppConfigs";
import { logRegistry } from "../registries";
import type { LogRecord } from "./types";

/** What the log takes from the device's record. Anything else in it, tokens above all, stays out. */
interface LoggedDevice {
  deviceCarrier?: string;
  deviceId?: string;
  deviceBrand?: string;
  deviceFontScale?: number | string;
  systemName?: string;
  systemVersion?: string;
  uuid?: string;
  clientIpAddr?: string;
  appBundleId?: string;
  version?: string;
  buildNumber?: string;
  jovId?: string;
}

type DeviceInfoLog = ReturnType<LogConsumer["constructDeviceInfoLog"]>;

class LogConsumer {
  constructDeviceInfoLog(device: LoggedDevice) {
    const { appVersionUserAgentPrefix, appVersionEnv } = globalAppConfigs();
    return {
      deviceCarrier: device.deviceCarrier,
      deviceId: device.deviceId,
      deviceBrand: device.deviceBrand,
      deviceFontScale: device.deviceFontScale,
      deviceOSName: device.systemName,
      deviceOSVersion: device.systemVersion,
      deviceUniqueId: device.uuid,
      clientIpAddr: device.clientIpAddr,
      appBundleId: device.appBundleId,
      appCode: appVersionUserAgentPrefix,
      appPlatform: os().toUpperCase(),
      appVersion: device.version,
      appBuildNum: device.buildNumber,
      appEnv: appVersionEnv.replace("-", ""),
      dateTime: dayjs().format("YYYY-MM-DDTHH:mm:ss.SSSZ"),
      jovId: device.jovId,
    };
  }

  /** False when an appender failed. Those after it didn't get the batch. */
  sendToAppender(records: readonly LogRecord[], device: DeviceInfoLog): boolean {
    const batch = records.map((record) => ({ ...record, ...device, jovId: record.jovId || device.jovId }));
    try {
      for (const appender of logRegistry.getAppenders()) appender.push(batch);
      return true;
    } catch {
      return false;
    }
  }

  flushAppender(): void {
    try {
      for (const appender of logRegistry.getAppenders()) appender.flush();
    } catch {
      // Logging about a broken log would only feed it.
    }
  }
}

export const logConsumer = new LogConsumer();
