// "Reset app data" in the phone's settings, on iOS: whoever is about to give the phone away asks there for everything to
// be forgotten. The switch stays on until it is.
import { getSetting, setSetting } from "@/platform/device/nativeSettings";
import { os } from "@/platform/device/os";
import { forgetLoginName } from "@/src/shared/identity/loginName";

const SWITCH = "ResetData";

export async function isResetAsked(): Promise<boolean> {
  if (os() !== "ios") return false;
  // There is no such setting until somebody touches the switch.
  return String(await getSetting(SWITCH).catch(() => "")) === "1";
}

/** A sign-out leaves the customer's name to the next sign-in, if he wishes. This doesn't. True when it was asked for. */
export async function endReset(): Promise<boolean> {
  if (!(await isResetAsked())) return false;
  await forgetLoginName();
  await setSetting(SWITCH, "0");
  return true;
}
