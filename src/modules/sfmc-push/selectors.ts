import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { os } from "@/platform/device/os";
import type { Inbox, InboxMessage, SfmcConfig, SfmcState } from "@/src/shared/notifications/types";

/** iOS: the `authorizationStatus` if notifications are allowed. */
const AUTHORIZED = 2;

const sfmc = (state: RootState): Partial<SfmcState> => state["sfmc-push"]?.sfmc ?? emptyRecord;

/** Returns undefined while the feature isn't loaded. */
export const getSfmcInbox = (state: RootState): Inbox | undefined => sfmc(state).inbox;
export const getSfmcMessages = (state: RootState): readonly InboxMessage[] =>
  getSfmcInbox(state)?.messages ?? emptyList;
export const getSfmcIsFetching = (state: RootState): boolean => getSfmcInbox(state)?.isFetching ?? false;
export const getSfmcInboxUnread = (state: RootState): number => sfmc(state).inboxUnread ?? 0;
export const getSfmcRawMessages = (state: RootState) => sfmc(state).rawMessages;
export const getSfmcSdkState = (state: RootState): unknown => sfmc(state).sdkState;
export const getIsInboxMessageFetchedOnce = (state: RootState): boolean => sfmc(state).fetchedOnce ?? false;
/** Returns the reason for an empty list: the inbox is still loading, couldn't be loaded, or has no messages. */
export function getInboxState(state: RootState): "loading" | "failed" | "loaded" {
  if (getIsInboxMessageFetchedOnce(state)) return "loaded";
  return sfmc(state).triedOnce && !getSfmcIsFetching(state) ? "failed" : "loading";
}
/** Returns false during the first load, since the empty list then shows its own spinner. */
export const getIsRefreshing = (state: RootState): boolean =>
  getSfmcIsFetching(state) && getInboxState(state) !== "loading";

/** Returns null until the permission was read. */
export function getPermissionAllowNotification(state: RootState): boolean | null {
  const { alert, authorizationStatus } = sfmc(state).notificationPermissions ?? {};
  if (os() === "android") return alert ?? null;
  return authorizationStatus === undefined ? null : authorizationStatus === AUTHORIZED;
}

const config = (state: RootState): SfmcConfig => state["sfmc-push"]?.config ?? emptyRecord;

export const getSfmc = (state: RootState) => config(state).sfmc;
export const getWebviewDeepLink = (state: RootState) => config(state).webviewDeepLink;

/** Returns the language's code at the push service. */
export const getSfmcLanguage = (state: RootState): string => (getLanguage(state) === "zh" ? "TC" : "EN");
