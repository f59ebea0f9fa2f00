// The push feature's part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

/** A message of the inbox. The insurer's own fields are empty texts when it left them out. */
export interface InboxMessage {
  id: string;
  /** "Claims", "News" … */
  category: string;
  subject: string;
  message: string;
  /** What the message opens: a web address or an app link. */
  pushLink: string;
  /** When it was sent: UTC, in ISO form. */
  msgDate: string;
  /** The customer to whom it was sent. */
  jovId: string;
  isDeleted: boolean;
  isRead: boolean;
  /** Too old to be shown. */
  isExpired: boolean;
  /** Null for a message that reminds of nothing by a certain day. */
  isReminderExpired: boolean | null;
  /** "reminder" and "inboxreminder", in any case of letters, remind the customer of something on the home screen. */
  messageType: string;
  /** The last day of a reminder, "YYYY-MM-DD". */
  messageExpDate: string;
  messageShortDes: string;
  reminderLink: string;
  reminderCategory: string;
}

/** The feature's settings. */
export interface SfmcConfig extends FeatureConfig {
  /** The phone's id at the push service. Never comes from the server. */
  deviceId?: string;
  /** The vendor's own settings. Without them nothing is registered. */
  sfmc?: object;
  /** The app's link around a web page that a message opens. */
  webviewDeepLink?: string | LinkTemplate;
}

export interface Inbox {
  /** The customer's own, newest first. */
  messages: readonly InboxMessage[];
  /** Nothing counts here: testers see it in the settings. */
  messagesCount: number;
  error: object;
  /** A refresh that somebody asked for is under way. */
  isFetching: boolean;
}

/** What the system says of notifications: Android `alert`, iOS a status number. */
export interface NotificationPermissions {
  alert?: boolean;
  authorizationStatus?: number;
}

export interface SfmcState {
  inbox: Inbox;
  /** Unread messages. */
  inboxUnread: number;
  /** The inbox was read at least once. */
  fetchedOnce: boolean;
  /** A refresh has ended, well or not. */
  triedOnce: boolean;
  notificationPermissions?: NotificationPermissions;
  /** For testers: all that the push service holds on this phone. */
  rawMessages?: readonly InboxMessage[];
  sdkState?: unknown;
}

declare module "@/framework/state" {
  interface RootState {
    "sfmc-push"?: { config?: SfmcConfig; sfmc?: SfmcState };
  }
}
