// When the customer put off the question about notifications, and whether the phone has asked already.
import type { RootState } from "../state";

/** ISO text, "" while it was never put off. */
export const getRequestNotificationPermissionTimestamp = (state: RootState): string =>
  state.persistedReducer?.app?.requestNotificationPermissionTimestamp ?? "";

export const getIsRequestedOSNotification = (state: RootState): boolean =>
  state.persistedReducer?.app?.isRequestedOSNotification ?? false;
