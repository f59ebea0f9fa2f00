import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { os } from "@/platform/os";
import type { SfmcState } from "./types";

/** The status number with which iOS says yes. */
const AUTHORIZED = 2;

const sfmc = (state: RootState): Partial<SfmcState> => state["sfmc-push"]?.sfmc ?? emptyRecord;

export const getSfmcInboxUnread = (state: RootState): number => sfmc(state).inboxUnread ?? 0;
export const getIsInboxMessageFetchedOnce = (state: RootState): boolean => sfmc(state).fetchedOnce ?? false;

/** Null until the phone was asked. */
export function getPermissionAllowNotification(state: RootState): boolean | null {
  const { alert, authorizationStatus } = sfmc(state).notificationPermissions ?? {};
  if (os() === "android") return alert ?? null;
  return authorizationStatus === undefined ? null : authorizationStatus === AUTHORIZED;
}
