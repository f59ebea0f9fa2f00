import type { AppVersion } from "@/framework/system/types";

/** Whether the upgrade page is due. `cancelTime` is when the customer last put it off. */
export function isShowUpgrade(appVersion: AppVersion | null | undefined, cancelTime?: string | null): boolean {
  const { statusCode, reconfirmDelay = 0 } = appVersion ?? {};
  const code = (statusCode ?? "").toUpperCase();
  if (code.includes("MANDATORY_UPGRADE")) return true;
  if (!code.includes("ADVISED_UPGRADE")) return false;
  return !cancelTime || Date.now() >= Date.parse(cancelTime) + reconfirmDelay * 1000;
}
