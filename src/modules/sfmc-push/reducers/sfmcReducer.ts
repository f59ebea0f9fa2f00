import { createReducer } from "@reduxjs/toolkit";
import { shallowEqual } from "react-redux";
import * as actions from "@/src/shared/notifications/actions/sfmcActions";
import type { InboxMessage, SfmcState } from "@/src/shared/notifications/types";

const SfmcInitialState: SfmcState = {
  inbox: { messages: [], messagesCount: 0, error: {}, isFetching: false },
  inboxUnread: 0,
  fetchedOnce: false,
  triedOnce: false,
};

/** Keeps the objects of unchanged messages, so that the lists render only the others again. */
function keepUnchanged(old: readonly InboxMessage[], messages: readonly InboxMessage[]): readonly InboxMessage[] {
  const byId = new Map(old.map((message) => [message.id, message]));
  const kept = messages.map((message) => {
    const last = byId.get(message.id);
    return last && shallowEqual(last, message) ? last : message;
  });
  return shallowEqual(old, kept) ? old : kept;
}

const withMessages = (state: SfmcState, messages: readonly InboxMessage[]): SfmcState => ({
  ...state,
  inbox: { ...state.inbox, messages },
  inboxUnread: messages.filter(({ isRead }) => !isRead).length,
});

const withInbox = (state: SfmcState, change: Partial<SfmcState["inbox"]>): SfmcState => ({
  ...state,
  inbox: { ...state.inbox, ...change },
});

export const sfmcReducer = createReducer(SfmcInitialState, (builder) => {
  builder
    .addCase(actions.fetchAllInboxMessages, (state) => withInbox(state, { error: {}, isFetching: true }))
    .addCase(actions.fetchAllInboxMessagesSuccess, (state, { payload: { messages, rawMessages, sdkState } }) => ({
      ...withMessages(withInbox(state, { isFetching: false }), keepUnchanged(state.inbox.messages, messages)),
      triedOnce: true,
      rawMessages,
      sdkState,
    }))
    .addCase(actions.fetchAllInboxMessagesFailure, (state) => ({
      ...withInbox(state, { isFetching: false }),
      triedOnce: true,
    }))
    .addCase(actions.fetchAllInboxMessagesRefreshSuccess, (state) => ({ ...state, fetchedOnce: true }))
    .addCase(actions.fetchNotificationPermissionsSuccess, (state, { payload }) => ({
      ...state,
      notificationPermissions: payload.permissions,
    }))
    .addCase(actions.markMessageWithIdRead, (state, { payload: { messageId } }) =>
      withMessages(
        state,
        state.inbox.messages.map((message) => (message.id === messageId ? { ...message, isRead: true } : message)),
      ),
    );
});
