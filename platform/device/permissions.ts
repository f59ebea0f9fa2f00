// Reads and requests the system's permissions.
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from "expo-image-picker";
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from "expo-location";
import * as Notifications from "expo-notifications";
import { markHandled } from "../markHandled";
import { androidApiLevel, os } from "./os";

export type Permission = "camera" | "location" | "notifications";

/** "denied" can still be requested. "blocked" can only be changed in the system's settings. */
export type PermissionStatus = "granted" | "denied" | "blocked" | "limited" | "unavailable";

/** The permission for notifications, in each system's own fields: `alert` on Android, `authorizationStatus` on iOS. */
export type NotificationPermission = { alert: boolean } | { authorizationStatus: 0 | 1 | 2 | 3 | 4 };

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
}

const checks: Record<Permission, () => Promise<Answer>> = {
  camera: getCameraPermissionsAsync,
  location: getForegroundPermissionsAsync,
  notifications: Notifications.getPermissionsAsync,
};

const questions: Record<Permission, () => Promise<Answer>> = {
  camera: requestCameraPermissionsAsync,
  location: requestForegroundPermissionsAsync,
  notifications: () => Notifications.requestPermissionsAsync(),
};

/** Before Android 13, notifications needed no permission. */
const needsNoPermission = (permission: Permission): boolean =>
  permission === "notifications" && os() === "android" && androidApiLevel() < 33;

async function status(permission: Permission, from: typeof checks): Promise<PermissionStatus> {
  if (needsNoPermission(permission)) return "granted";
  const { granted, canAskAgain } = await from[permission]();
  if (granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
}

async function readNotifications(): Promise<NotificationPermission> {
  const { granted, ios } = await Notifications.getPermissionsAsync();
  return os() === "ios" ? { authorizationStatus: ios?.status ?? 0 } : { alert: granted };
}

export const checkPermission = (permission: Permission): Promise<PermissionStatus> =>
  markHandled(status(permission, checks));
/** Shows the system's question if the permission can still be requested. */
export const requestPermission = (permission: Permission): Promise<PermissionStatus> =>
  markHandled(status(permission, questions));
export const readNotificationPermission = (): Promise<NotificationPermission> => markHandled(readNotifications());
