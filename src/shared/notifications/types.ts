// Types of the push feature: its messages, settings and state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

/** A message in the inbox. The insurer's own fields are "" if they were left out. */
export interface InboxMessage {
  id: string;
  /** "Claims", "News" … */
  category: string;
  subject: string;
  message: string;
  /** The web address or app link that the message opens. */
  pushLink: string;
  /** The time at which it was sent, in UTC and ISO format. */
  msgDate: string;
  /** The id of the customer to whom it was sent. */
  jovId: string;
  isDeleted: boolean;
  isRead: boolean;
  /** Too old to be shown. */
  isExpired: boolean;
  /** Null if `messageExpDate` is missing or invalid. The message is then no reminder. */
  isReminderExpired: boolean | null;
  /** "reminder" and "inboxreminder" also show on the home screen, as reminders. They may be in capitals. */
  messageType: string;
  /** The last day of a reminder, "YYYY-MM-DD". */
  messageExpDate: string;
  messageShortDes: string;
  reminderLink: string;
  reminderCategory: string;
}

export interface SfmcConfig extends FeatureConfig {
  /** The phone's id at the push service. It never comes from the server. */
  deviceId?: string;
  /** The settings for the push service's own package. Without them, the phone isn't registered. */
  sfmc?: object;
  /** The app link that opens a message's web page in the app. */
  webviewDeepLink?: string | LinkTemplate;
}

export interface Inbox {
  /** The customer's messages, newest first. */
  messages: readonly InboxMessage[];
  /** Always 0. Only testers see it, in the settings. */
  messagesCount: number;
  error: object;
  /** True during a refresh that `fetchAllInboxMessages` has started. */
  isFetching: boolean;
}

/** The system's permission for notifications. Android sets `alert`, iOS sets `authorizationStatus`. */
export interface NotificationPermissions {
  alert?: boolean;
  authorizationStatus?: number;
}

export interface SfmcState {
  inbox: Inbox;
  /** The number of unread messages. */
  inboxUnread: number;
  /** True once the inbox's content is known. */
  fetchedOnce: boolean;
  /** True once a refresh has ended, even if it failed. */
  triedOnce: boolean;
  notificationPermissions?: NotificationPermissions;
  /** For testers: everything that the push service has stored on this phone. */
  rawMessages?: readonly InboxMessage[];
  sdkState?: unknown;
}

declare module "@/framework/state" {
  interface RootState {
    "sfmc-push"?: { config?: SfmcConfig; sfmc?: SfmcState };
  }
}
