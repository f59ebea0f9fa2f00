// After a sign-out the phone gets no more of the customer's messages. Behind the lock the feature isn't loaded, so this
// needs nothing of it.
import { withTimeout } from "es-toolkit/promise/withTimeout";
import { abandonNotifications, setBadge } from "@/platform/notifications";
import { disablePush } from "@/platform/pushInbox";

/** Without a network Android takes its time to give up the phone's registration. */
const LONGEST_WAIT = 2000;

/** Each begins whatever becomes of the others. */
export async function leavePush(): Promise<void> {
  const steps = [abandonNotifications(), disablePush(), setBadge(-1)];
  await withTimeout(() => Promise.all(steps), LONGEST_WAIT);
}
