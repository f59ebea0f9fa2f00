// Stores the customer's answers across page loads, as phones do.

import { markHandled } from "../markHandled";
import { answers, onPhoneEvent, onReset, record, simulate } from "../simulator";
import { BrowserStorage } from "../storage/browserStorage";
import { androidApiLevel, os } from "./os";
import type { NotificationRecord, Permission, Status } from "./permissions";

interface PlayedPermissions extends Record<Permission, Status> {
  /** The customer's answer to the next question. */
  answer: Status;
}

declare module "../simulator" {
  interface SimulatedAnswers {
    permissions: PlayedPermissions;
  }
  interface PhoneEvents {
    /** The customer changes a permission in the system's settings. */
    permission: { permission: Permission; status: Status };
  }
}

/** The panel beside the phone reads this storage, too. */
const storage = new BrowserStorage(() => "vimo/permissions/");
onReset(() => storage.clear());

const kept = (permission: Permission) => (storage.get(permission) ?? "denied") as Status;

const played = (): PlayedPermissions =>
  answers("permissions", {
    camera: kept("camera"),
    location: kept("location"),
    notifications: kept("notifications"),
    answer: "granted",
  });

function keep(permission: Permission, next: Status): void {
  storage.set(permission, next);
  simulate({ permissions: { [permission]: next } });
}

onPhoneEvent("permission", ({ permission, status: next }) => keep(permission, next));

function status(permission: Permission): Status {
  if (permission === "notifications" && os() === "android" && androidApiLevel() < 33) return "granted";
  return played()[permission];
}

async function read(permission: Permission): Promise<Status> {
  record("permissions", "check", permission);
  return status(permission);
}

async function question(permission: Permission): Promise<Status> {
  record("permissions", "ask", permission);
  if (status(permission) === "denied") keep(permission, played().answer);
  return status(permission);
}

const IOS_STATUS = { denied: 0, blocked: 1, unavailable: 1, granted: 2, limited: 3 } as const;

async function readNotifications(): Promise<NotificationRecord> {
  record("permissions", "notificationRecord");
  const now = status("notifications");
  return os() === "ios" ? { authorizationStatus: IOS_STATUS[now] } : { alert: now === "granted" };
}

export const check = (permission: Permission): Promise<Status> => markHandled(read(permission));
export const ask = (permission: Permission): Promise<Status> => markHandled(question(permission));
export const notificationRecord = (): Promise<NotificationRecord> => markHandled(readNotifications());
