// Returns when the customer postponed the question about notifications, and if the phone has asked already.
import type { RootState } from "../state";

/** Returns an ISO date and time, or "" if the customer has never postponed it. */
export const getRequestNotificationPermissionTimestamp = (state: RootState): string =>
  state.persistedReducer?.app?.requestNotificationPermissionTimestamp ?? "";

export const getIsRequestedOSNotification = (state: RootState): boolean =>
  state.persistedReducer?.app?.isRequestedOSNotification ?? false;
