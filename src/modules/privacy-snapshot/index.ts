import { turnOnSecurityScreen } from "@/framework/system/securityScreen";
import { os } from "@/platform/device/os";
import { protectSnapshots } from "@/platform/device/snapshots";

/** Hides the app's screens in the app switcher. Android: blocks screenshots, too. */
export function init(): void {
  if (os() === "ios") turnOnSecurityScreen();
  protectSnapshots();
}
