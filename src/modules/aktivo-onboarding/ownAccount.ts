// The customer's account on the tracker's platform. It holds his steps and his watches.
import { withTimeout } from "es-toolkit/promise/withTimeout";
import { store } from "@/framework/store/storeIndex";
import * as tracker from "@/platform/vendors/tracker";
import { getOwnAccount } from "@/src/shared/tracker/selectors";
import { withTrackerTimeout } from "./withTrackerTimeout";

const MAX_UPLOAD_MS = 60_000;

/** The tracker keeps the login of an earlier customer when his sign-out didn't reach it. */
export async function isSignedIn(): Promise<boolean> {
  const account = getOwnAccount(store.getState());
  const login = await withTrackerTimeout(tracker.getUserAuthInfo).catch(() => undefined);
  return account !== "" && login?.userId === account;
}

/** For all that the tracker does with the account. */
export async function inOwnAccount<T>(ask: () => Promise<T>): Promise<T> {
  if (!(await isSignedIn())) throw new Error("The tracker isn't signed in as this customer");
  return ask();
}

const uploads = new Map<string, Promise<void>>();

/** One at a time for each account: who asks during an upload gets its end. */
export function uploadSteps(): Promise<void> {
  const account = getOwnAccount(store.getState());
  const upload =
    uploads.get(account) ??
    withTimeout(() => inOwnAccount(tracker.syncFitnessData), MAX_UPLOAD_MS).finally(() => uploads.delete(account));
  uploads.set(account, upload);
  return upload;
}
