// Whether the phone still has to be asked for notifications.
import { store } from "@/framework/store/storeIndex";
import { getIsRequestedOSNotification } from "@/framework/system/permissionRequestSelectors";
import { androidApiLevel, os } from "@/platform/os";
import { check, notificationRecord } from "@/platform/permissions";

const FIRST_ANDROID_THAT_ASKS = 33;
const NOT_DETERMINED = 0;

export const isNotiPermissionAutoGranted = (): boolean =>
  os() === "android" && androidApiLevel() < FIRST_ANDROID_THAT_ASKS;

export async function getIsAskedOSLevelNotificationPermission(): Promise<boolean> {
  if (getIsRequestedOSNotification(store.getState())) return true;
  if (os() === "android") return (await check("notifications")) !== "denied";
  const record = await notificationRecord();
  return "authorizationStatus" in record && record.authorizationStatus !== NOT_DETERMINED;
}
