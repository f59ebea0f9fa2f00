import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { os } from "@/platform/device/os";
import type { Inbox, InboxMessage, SfmcConfig, SfmcState } from "@/src/shared/notifications/types";

/** The status number with which iOS says yes. */
const AUTHORIZED = 2;

const sfmc = (state: RootState): Partial<SfmcState> => state["sfmc-push"]?.sfmc ?? emptyRecord;

/** Nothing while the feature isn't loaded. */
export const getSfmcInbox = (state: RootState): Inbox | undefined => sfmc(state).inbox;
export const getSfmcMessages = (state: RootState): readonly InboxMessage[] =>
  getSfmcInbox(state)?.messages ?? emptyList;
export const getSfmcIsFetching = (state: RootState): boolean => getSfmcInbox(state)?.isFetching ?? false;
export const getSfmcInboxUnread = (state: RootState): number => sfmc(state).inboxUnread ?? 0;
export const getSfmcRawMessages = (state: RootState) => sfmc(state).rawMessages;
export const getSfmcSdkState = (state: RootState): unknown => sfmc(state).sdkState;
export const getIsInboxMessageFetchedOnce = (state: RootState): boolean => sfmc(state).fetchedOnce ?? false;
/** What an empty list means. */
export function getInboxState(state: RootState): "awaited" | "failed" | "known" {
  if (getIsInboxMessageFetchedOnce(state)) return "known";
  return sfmc(state).triedOnce && !getSfmcIsFetching(state) ? "failed" : "awaited";
}
/** While nothing is known, the list has a sign of its own. */
export const getIsRefreshing = (state: RootState): boolean =>
  getSfmcIsFetching(state) && getInboxState(state) !== "awaited";

/** Null until the phone was asked. */
export function getPermissionAllowNotification(state: RootState): boolean | null {
  const { alert, authorizationStatus } = sfmc(state).notificationPermissions ?? {};
  if (os() === "android") return alert ?? null;
  return authorizationStatus === undefined ? null : authorizationStatus === AUTHORIZED;
}

const config = (state: RootState): SfmcConfig => state["sfmc-push"]?.config ?? emptyRecord;

export const getSfmc = (state: RootState) => config(state).sfmc;
export const getWebviewDeepLink = (state: RootState) => config(state).webviewDeepLink;

/** The language as the push service names it. */
export const getSfmcLanguage = (state: RootState): string => (getLanguage(state) === "zh" ? "TC" : "EN");
