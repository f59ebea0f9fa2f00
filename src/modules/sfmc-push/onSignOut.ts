// After a sign-out the phone gets no more of the customer's messages. Behind the lock the feature isn't loaded, so this
// needs nothing of it.
import { withTimeout } from "es-toolkit/promise/withTimeout";
import { store } from "@/framework/store/storeIndex";
import { getIsLogin } from "@/net/auth/authSelectors";
import { abandonNotifications, setBadge } from "@/platform/device/notifications";
import { markHandled } from "@/platform/markHandled";
import * as plainStore from "@/platform/storage/plainStore";
import { disablePush } from "@/platform/vendors/pushInbox";

/** Without a network Android takes its time to give up the phone's registration, and fails. */
const MAX_WAIT_MS = 2000;

/** Stored until all steps have succeeded. */
const UNFINISHED = "phone/unfinishedPushFarewell";

/** Each begins whatever becomes of the others. */
export async function cleanUpPush(): Promise<void> {
  const steps = [abandonNotifications(), disablePush(), setBadge(-1)];
  await withTimeout(async () => {
    await plainStore.set(UNFINISHED, "yes");
    await Promise.all(steps);
    await plainStore.remove(UNFINISHED);
  }, MAX_WAIT_MS);
}

async function finish(): Promise<void> {
  // By then the registration is that of whoever has signed in.
  if (getIsLogin(store.getState())) return;
  if (await plainStore.get(UNFINISHED)) await cleanUpPush();
}

/** For each launch: the last customer may have signed out without a network. */
export const resumePushCleanUp = (): Promise<void> => markHandled(finish());
