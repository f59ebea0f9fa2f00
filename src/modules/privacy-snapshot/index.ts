import { turnOnSecurityScreen } from "@/framework/system/securityScreen";
import { os } from "@/platform/device/os";
import { protectSnapshots } from "@/platform/device/snapshots";

/** Hides the customer's data in the pictures that the system takes of the app. */
export function init(): void {
  if (os() === "ios") turnOnSecurityScreen();
  protectSnapshots();
}
