import { createAction } from "@reduxjs/toolkit";
import type { InboxMessage, NotificationPermissions } from "../types";

const type = (name: string) => `app/sfmc-push/actions/sfmcActions/${name}`;

/** Shows the system's dialog that asks for permission to send notifications. */
export const REQUEST_NOTIFICATION_PERMISSION = type("REQUEST_NOTIFICATION_PERMISSION");
export const requestNotificationPermission = createAction(REQUEST_NOTIFICATION_PERMISSION);

/** Reads the current permission from the system. */
export const FETCH_NOTIFICATION_PERMISSIONS = type("FETCH_NOTIFICATION_PERMISSIONS");

export const fetchNotificationPermissionsSuccess = createAction<{ permissions: NotificationPermissions }>(
  type("FETCH_NOTIFICATION_PERMISSIONS_SUCCESS"),
);

// ---- the inbox ----

export const fetchAllInboxMessages = createAction(type("FETCH_ALL_INBOX_MESSAGES_REQUEST"));

const FETCH_ALL_INBOX_MESSAGES_SUCCESS = type("FETCH_ALL_INBOX_MESSAGES_SUCCESS");
export const fetchAllInboxMessagesSuccess = createAction<{
  messages: readonly InboxMessage[];
  rawMessages?: readonly InboxMessage[];
  sdkState?: unknown;
}>(FETCH_ALL_INBOX_MESSAGES_SUCCESS);

export const fetchAllInboxMessagesFailure = createAction(type("FETCH_ALL_INBOX_MESSAGES_FAILURE"));

/** Dispatched when the inbox's content is known: it was refreshed, or the phone had stored messages. */
export const fetchAllInboxMessagesRefreshSuccess = createAction(type("FETCH_ALL_INBOX_MESSAGES_REFRESH_SUCCESS"));

export const markMessageWithIdRead = createAction(type("MARK_MESSAGE_WITH_ID_READ_REQUEST"), (messageId: string) => ({
  payload: { messageId },
}));

/** Dispatched when the push service deletes messages that are too old to be shown. */
export const removeExpiredMessages = createAction(type("REMOVE_EXPIRED_MESSAGES"));

// ---- screens ----

export const goToListScreen = createAction(type("GO_TO_LIST"), () => ({ payload: {} }));

export const goToDetailsScreen = createAction(type("GO_TO_DETAILS"), (messageId: string) => ({
  payload: { messageId },
}));
