import { createAction } from "@reduxjs/toolkit";
import type { InboxMessage, NotificationPermissions } from "../types";

const type = (name: string) => `app/sfmc-push/actions/sfmcActions/${name}`;

/** Asks the customer, in the system's own dialog, whether the app may notify him. */
export const REQUEST_NOTIFICATION_PERMISSION = type("REQUEST_NOTIFICATION_PERMISSION");
export const requestNotificationPermission = createAction(REQUEST_NOTIFICATION_PERMISSION);

/** Reads what the system says now. */
export const FETCH_NOTIFICATION_PERMISSIONS = type("FETCH_NOTIFICATION_PERMISSIONS");

const FETCH_NOTIFICATION_PERMISSIONS_SUCCESS = type("FETCH_NOTIFICATION_PERMISSIONS_SUCCESS");
export const fetchNotificationPermissionsSuccess = createAction<{ permissions: NotificationPermissions }>(
  FETCH_NOTIFICATION_PERMISSIONS_SUCCESS,
);

// ---- the inbox ----

const FETCH_ALL_INBOX_MESSAGES_REQUEST = type("FETCH_ALL_INBOX_MESSAGES_REQUEST");
export const fetchAllInboxMessages = createAction(FETCH_ALL_INBOX_MESSAGES_REQUEST);

const FETCH_ALL_INBOX_MESSAGES_SUCCESS = type("FETCH_ALL_INBOX_MESSAGES_SUCCESS");
export const fetchAllInboxMessagesSuccess = createAction<{
  messages: readonly InboxMessage[];
  rawMessages?: readonly InboxMessage[];
  sdkState?: unknown;
}>(FETCH_ALL_INBOX_MESSAGES_SUCCESS);

const FETCH_ALL_INBOX_MESSAGES_FAILURE = type("FETCH_ALL_INBOX_MESSAGES_FAILURE");
export const fetchAllInboxMessagesFailure = createAction(FETCH_ALL_INBOX_MESSAGES_FAILURE);

/** The inbox is known now: it was refreshed, or it held messages anyway. */
const FETCH_ALL_INBOX_MESSAGES_REFRESH_SUCCESS = type("FETCH_ALL_INBOX_MESSAGES_REFRESH_SUCCESS");
export const fetchAllInboxMessagesRefreshSuccess = createAction(FETCH_ALL_INBOX_MESSAGES_REFRESH_SUCCESS);

const MARK_MESSAGE_WITH_ID_READ_REQUEST = type("MARK_MESSAGE_WITH_ID_READ_REQUEST");
export const markMessageWithIdRead = createAction(MARK_MESSAGE_WITH_ID_READ_REQUEST, (messageId: string) => ({
  payload: { messageId },
}));

/** The service forgets the messages that are too old to be shown. */
const REMOVE_EXPIRED_MESSAGES = type("REMOVE_EXPIRED_MESSAGES");
export const removeExpiredMessages = createAction(REMOVE_EXPIRED_MESSAGES);

// ---- where the customer goes ----

const GO_TO_LIST = type("GO_TO_LIST");
export const goToListScreen = createAction(GO_TO_LIST, () => ({ payload: {} }));

const GO_TO_DETAILS = type("GO_TO_DETAILS");
export const goToDetailsScreen = createAction(GO_TO_DETAILS, (messageId: string) => ({ payload: { messageId } }));
