// Turns log records into telemetry events. Their properties are short, so a message is sent in up to four parts of 125
// characters. The rest is dropped.
import type { LogRecord } from "@/framework/log/types";
import { store } from "@/framework/store/storeIndex";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";
import { cleanReportText } from "@/src/shared/analytics/cleanReport";
import { getPolicyNumberPattern } from "@/src/shared/analytics/selectors";
import { getEventName, getIsLogEnabled } from "./selectors";
import type { SendResult } from "./types";

/**
 * Matches the prefix with which the logger numbers the steps of a flow: "[id] PASSCODE: 1. ". The prefix isn't masked:
 * its id may look like a policy number, and "PASSCODE: 1." like a PIN.
 */
const PROCESS = /^\[[\da-f-]{36}\] [^:]*: \d+\. /;

/** Masks the whole message, before it's cut into parts: half a policy number wouldn't be recognised. */
function maskLog(record: LogRecord, pattern: string): LogRecord {
  const [process = ""] = PROCESS.exec(record.message) ?? [];
  return { ...record, message: process + cleanReportText(record.message.slice(process.length), pattern) };
}

const joined = (...parts: unknown[]) => parts.map((part) => part ?? "").join(" ");

/** Unknown values become "", since telemetry would write "undefined". */
function telemetryEvent(record: LogRecord): Record<string, unknown> {
  const [message_1 = "", message_2 = "", message_3 = "", message_4 = ""] = record.message.match(/.{1,125}/g) ?? [];
  return {
    appBuildNum: record.appBuildNum ?? "",
    appBundleId: record.appBundleId ?? "",
    appInfo: joined(record.appCode, record.appEnv, record.appPlatform, record.appVersion),
    jovId: record.jovId ?? "",
    clientIpAddr: record.clientIpAddr ?? "",
    dateTime: record.dateTime ?? "",
    deviceBrand: record.deviceBrand ?? "",
    deviceCarrier: record.deviceCarrier ?? "",
    deviceDateTime: record.deviceDateTime,
    deviceFontScale: record.deviceFontScale ?? "",
    deviceId: record.deviceId ?? "",
    deviceOSVersion: joined(record.deviceOSName, record.deviceOSVersion),
    deviceUniqueId: record.deviceUniqueId ?? "",
    level: record.level,
    message_1,
    message_2,
    message_3,
    message_4,
    messageId: record.messageId,
    module: record.module,
  };
}

/** Sends records to telemetry. While logging is switched off, it drops them and reports success. */
export function postLog(records: readonly LogRecord[]): SendResult {
  const state = store.getState();
  if (getIsLogEnabled(state)) {
    const pattern = getPolicyNumberPattern(state);
    // Converts all records first. If one of them fails, none has been sent, so the next attempt can't send any twice.
    const events = records.map((record) => telemetryEvent(maskLog(record, pattern)));
    for (const event of events) AppInsightsClient.getInstance().trackEvent(getEventName(state), event);
  }
  return { code: "200", message: "success" };
}
