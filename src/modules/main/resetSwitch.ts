// iOS: the switch "Reset app data" in the phone's settings. Customers use it before they give the phone away. It stays
// on until everything is deleted.
import { getSetting, setSetting } from "@/platform/device/nativeSettings";
import { os } from "@/platform/device/os";
import { forgetLoginName } from "@/src/shared/identity/loginName";

const SWITCH = "ResetData";

export async function isResetRequested(): Promise<boolean> {
  if (os() !== "ios") return false;
  // The setting doesn't exist until the switch has been touched.
  return String(await getSetting(SWITCH).catch(() => "")) === "1";
}

/** Completes a reset and returns true, if one was requested. Deletes the login name, too, which a sign-out may keep. */
export async function completeReset(): Promise<boolean> {
  if (!(await isResetRequested())) return false;
  await forgetLoginName();
  await setSetting(SWITCH, "0");
  return true;
}
