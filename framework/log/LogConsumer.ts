// Sends batches of records, with data about the device, to all registered appenders.
import dayjs from "dayjs";
import { os } from "@/platform/device/os";
import { globalAppConfigs } from "../globalAppConfigs";
import { logRegistry } from "../registries";
import type { LogRecord } from "./types";

/** The fields of the device's record that the log may contain. Others, above all tokens, are left out. */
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

  /** Returns false if an appender throws. The appenders after it don't get the batch. */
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
      // Don't log this: the record would fail again.
    }
  }
}

export const logConsumer = new LogConsumer();
