import { androidApiLevel, os } from "./os";
import type { NotificationRecord, Permission, Status } from "./permissions";
import { quiet } from "./quiet";
import { answers, record, simulate } from "./simulator";

interface PlayedPermissions extends Record<Permission, Status> {
  /** What the customer says when asked. */
  answer: Status;
}

declare module "./simulator" {
  interface PhoneAnswers {
    permissions: PlayedPermissions;
  }
}

const played = (): PlayedPermissions =>
  answers("permissions", { camera: "denied", location: "denied", notifications: "denied", answer: "granted" });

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
  if (status(permission) === "denied") simulate({ permissions: { [permission]: played().answer } });
  return status(permission);
}

const IOS_STATUS = { denied: 0, blocked: 1, unavailable: 1, granted: 2, limited: 3 } as const;

async function readNotifications(): Promise<NotificationRecord> {
  record("permissions", "notificationRecord");
  const now = status("notifications");
  return os() === "ios" ? { authorizationStatus: IOS_STATUS[now] } : { alert: now === "granted" };
}

export const check = (permission: Permission): Promise<Status> => quiet(read(permission));
export const ask = (permission: Permission): Promise<Status> => quiet(question(permission));
export const notificationRecord = (): Promise<NotificationRecord> => quiet(readNotifications());
