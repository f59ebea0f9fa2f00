// Reads whether the phone may show notifications, and whether the customer was already asked.
import { store } from "@/framework/store/storeIndex";
import { getIsRequestedOSNotification } from "@/framework/system/permissionRequestSelectors";
import { androidApiLevel, os } from "@/platform/device/os";
import { checkPermission, readNotificationPermission } from "@/platform/device/permissions";
import { fetchNotificationPermissionsSuccess } from "./actions/sfmcActions";

const FIRST_ANDROID_THAT_ASKS = 33;
const NOT_DETERMINED = 0;
const AUTHORIZED = 2;

export const isNotiPermissionAutoGranted = (): boolean =>
  os() === "android" && androidApiLevel() < FIRST_ANDROID_THAT_ASKS;

export async function isGrantedNotificationPermission(): Promise<boolean> {
  if (os() === "android")
    return isNotiPermissionAutoGranted() || (await checkPermission("notifications")) === "granted";
  const permissions = await readNotificationPermission();
  store.dispatch(fetchNotificationPermissionsSuccess({ permissions }));
  return "authorizationStatus" in permissions && permissions.authorizationStatus === AUTHORIZED;
}

export async function getIsAskedOSLevelNotificationPermission(): Promise<boolean> {
  if (getIsRequestedOSNotification(store.getState())) return true;
  if (os() === "android") return (await checkPermission("notifications")) !== "denied";
  const record = await readNotificationPermission();
  return "authorizationStatus" in record && record.authorizationStatus !== NOT_DETERMINED;
}
