import type { AppVersion } from "@/framework/system/types";
import { isRecent } from "@/platform/isRecent";

const hasStatus = (appVersion: AppVersion, word: string): boolean =>
  (appVersion.statusCode ?? "").toUpperCase().includes(word);

const isMandatory = (appVersion: AppVersion): boolean => hasStatus(appVersion, "MANDATORY_UPGRADE");

/** Returns true if the customer may postpone the upgrade. */
export const isAdvisedUpgrade = (appVersion: AppVersion): boolean =>
  hasStatus(appVersion, "ADVISED_UPGRADE") && !isMandatory(appVersion);

/** Returns true if the upgrade page has to be shown. `cancelTime` is when the customer last postponed the upgrade. */
export function isShowUpgrade(appVersion: AppVersion = {}, cancelTime?: string | null): boolean {
  if (isMandatory(appVersion)) return true;
  if (!isAdvisedUpgrade(appVersion)) return false;
  const { reconfirmDelay = 0 } = appVersion;
  return !cancelTime || !isRecent(Date.parse(cancelTime), reconfirmDelay * 1000);
}
