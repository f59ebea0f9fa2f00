// Makes sure that the tracker uses the customer's own account on its platform. The account holds their steps and
// watches.
import { withTimeout } from "es-toolkit/promise/withTimeout";
import { store } from "@/framework/store/storeIndex";
import * as tracker from "@/platform/vendors/tracker";
import { getTrackerAccountId } from "@/src/shared/tracker/selectors";
import { withTrackerTimeout } from "./withTrackerTimeout";

const MAX_UPLOAD_MS = 60_000;

/**
 * Resolves with true if the tracker is signed in as this customer. If an earlier customer's sign-out failed, it's still
 * signed in as them.
 */
export async function isSignedIn(): Promise<boolean> {
  const account = getTrackerAccountId(store.getState());
  const login = await withTrackerTimeout(tracker.getUserAuthInfo).catch(() => undefined);
  return account !== "" && login?.userId === account;
}

/** Rejects if the tracker isn't signed in as this customer. Use it for all calls that read or change the account. */
export async function withOwnAccount<T>(request: () => Promise<T>): Promise<T> {
  if (!(await isSignedIn())) throw new Error("The tracker isn't signed in as this customer");
  return request();
}

const uploads = new Map<string, Promise<void>>();

/** Runs one upload at a time for each account. A call during an upload returns the same promise. */
export function uploadSteps(): Promise<void> {
  const account = getTrackerAccountId(store.getState());
  const upload =
    uploads.get(account) ??
    withTimeout(() => withOwnAccount(tracker.syncFitnessData), MAX_UPLOAD_MS).finally(() => uploads.delete(account));
  uploads.set(account, upload);
  return upload;
}
