// Stores the customer's answers across page loads, as phones do.

import { markHandled } from "../markHandled";
import { getSimulatedAnswers, onPhoneEvent, onReset, recordCall, simulate } from "../simulator";
import { BrowserStorage } from "../storage/browserStorage";
import { androidApiLevel, os } from "./os";
import type { NotificationPermission, Permission, PermissionStatus } from "./permissions";

interface SimulatedPermissions extends Record<Permission, PermissionStatus> {
  /** The customer's answer to the next question. */
  answer: PermissionStatus;
}

declare module "../simulator" {
  interface SimulatedAnswers {
    permissions: SimulatedPermissions;
  }
  interface PhoneEvents {
    /** The customer changes a permission in the system's settings. */
    permission: { permission: Permission; status: PermissionStatus };
  }
}

/** The panel beside the phone reads this storage, too. */
const storage = new BrowserStorage(() => "vimo/permissions/");
onReset(() => storage.clear());

const kept = (permission: Permission) => (storage.get(permission) ?? "denied") as PermissionStatus;

const simulatedPermissions = (): SimulatedPermissions =>
  getSimulatedAnswers("permissions", {
    camera: kept("camera"),
    location: kept("location"),
    notifications: kept("notifications"),
    answer: "granted",
  });

function keep(permission: Permission, next: PermissionStatus): void {
  storage.set(permission, next);
  simulate({ permissions: { [permission]: next } });
}

onPhoneEvent("permission", ({ permission, status: next }) => keep(permission, next));

function status(permission: Permission): PermissionStatus {
  if (permission === "notifications" && os() === "android" && androidApiLevel() < 33) return "granted";
  return simulatedPermissions()[permission];
}

async function read(permission: Permission): Promise<PermissionStatus> {
  recordCall("permissions", "checkPermission", permission);
  return status(permission);
}

async function question(permission: Permission): Promise<PermissionStatus> {
  recordCall("permissions", "requestPermission", permission);
  if (status(permission) === "denied") keep(permission, simulatedPermissions().answer);
  return status(permission);
}

const IOS_STATUS = { denied: 0, blocked: 1, unavailable: 1, granted: 2, limited: 3 } as const;

async function readNotifications(): Promise<NotificationPermission> {
  recordCall("permissions", "readNotificationPermission");
  const now = status("notifications");
  return os() === "ios" ? { authorizationStatus: IOS_STATUS[now] } : { alert: now === "granted" };
}

export const checkPermission = (permission: Permission): Promise<PermissionStatus> => markHandled(read(permission));
export const requestPermission = (permission: Permission): Promise<PermissionStatus> =>
  markHandled(question(permission));
export const readNotificationPermission = (): Promise<NotificationPermission> => markHandled(readNotifications());
