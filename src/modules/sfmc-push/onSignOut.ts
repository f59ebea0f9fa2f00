// Stops push messages to this phone after a sign-out. This file mustn't import the feature, which isn't loaded while
// the app is locked.
import { withTimeout } from "es-toolkit/promise/withTimeout";
import { store } from "@/framework/store/storeIndex";
import { getIsLogin } from "@/net/auth/authSelectors";
import { removeNotifications, setBadge } from "@/platform/device/notifications";
import { markHandled } from "@/platform/markHandled";
import * as plainStore from "@/platform/storage/plainStore";
import { disablePush } from "@/platform/vendors/pushInbox";

/** Android: without a network, it takes long until the attempt to end the phone's registration fails. */
const MAX_WAIT_MS = 2000;

/** The key of a flag that is stored until all steps have succeeded. */
const UNFINISHED_CLEAN_UP_KEY = "phone/unfinishedPushFarewell";

/** Starts all steps at once, so that each runs even if another one fails. */
export async function cleanUpPush(): Promise<void> {
  const steps = [removeNotifications(), disablePush(), setBadge(-1)];
  await withTimeout(async () => {
    await plainStore.set(UNFINISHED_CLEAN_UP_KEY, "yes");
    await Promise.all(steps);
    await plainStore.remove(UNFINISHED_CLEAN_UP_KEY);
  }, MAX_WAIT_MS);
}

async function finishCleanUp(): Promise<void> {
  // If a customer has signed in since, the registration is theirs.
  if (getIsLogin(store.getState())) return;
  if (await plainStore.get(UNFINISHED_CLEAN_UP_KEY)) await cleanUpPush();
}

/** Called at each launch, since the last customer may have signed out without a network. */
export const resumePushCleanUp = (): Promise<void> => markHandled(finishCleanUp());
