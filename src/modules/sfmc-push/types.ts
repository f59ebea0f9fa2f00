// The push feature's part of the state.

/** What the system says of notifications: Android `alert`, iOS a status number. */
export interface NotificationPermissions {
  alert?: boolean;
  authorizationStatus?: number;
}

export interface SfmcState {
  /** Unread messages. */
  inboxUnread: number;
  /** The inbox was read at least once. */
  fetchedOnce: boolean;
  notificationPermissions?: NotificationPermissions;
}

declare module "@/framework/state" {
  interface RootState {
    "sfmc-push"?: { sfmc?: SfmcState };
  }
}
