// After a sign-out the phone gets no more of the customer's messages. Behind the lock the feature isn't loaded, so this
// needs nothing of it.
import { abandonNotifications, setBadge } from "@/platform/notifications";
import { disablePush } from "@/platform/pushInbox";

/** Each begins whatever becomes of the others, and nobody waits for them. */
export function leavePush(): void {
  abandonNotifications();
  disablePush();
  setBadge(-1);
}
