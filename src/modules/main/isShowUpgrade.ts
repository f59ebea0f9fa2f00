import type { UpgradeInfo } from "@/framework/system/types";
import { isRecent } from "@/platform/isRecent";

const hasStatus = (appVersion: UpgradeInfo, word: string): boolean =>
  (appVersion.statusCode ?? "").toUpperCase().includes(word);

const isMandatory = (appVersion: UpgradeInfo): boolean => hasStatus(appVersion, "MANDATORY_UPGRADE");

/** Returns true if the customer may postpone the upgrade. */
export const isAdvisedUpgrade = (appVersion: UpgradeInfo): boolean =>
  hasStatus(appVersion, "ADVISED_UPGRADE") && !isMandatory(appVersion);

/** Returns true if the upgrade page has to be shown. `cancelTime` is when the customer last postponed the upgrade. */
export function isShowUpgrade(appVersion: UpgradeInfo = {}, cancelTime?: string | null): boolean {
  if (isMandatory(appVersion)) return true;
  if (!isAdvisedUpgrade(appVersion)) return false;
  const { reconfirmDelay = 0 } = appVersion;
  return !cancelTime || !isRecent(Date.parse(cancelTime), reconfirmDelay * 1000);
}
