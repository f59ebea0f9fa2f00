// Brings the customer's inbox, which the push service keeps on the phone.
import { call, put, select, takeLatest } from "typed-redux-saga";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { getJovId } from "@/net/auth/authSelectors";
import * as pushInbox from "@/platform/pushInbox";
import { getDebugInSetting } from "@/src/modules/vimo-home-revamp/selectors";
import { whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/sfmcActions";
import { messagesOf, readMessages } from "../inboxMessage";
import { getSfmcLanguage } from "../selectors";

function* refreshInbox() {
  try {
    const isRefreshed = yield* call(pushInbox.refreshInbox);
    const rawMessages = readMessages(yield* call(pushInbox.getAllMessages));
    // Without the service, an empty inbox says nothing.
    if (!isRefreshed && rawMessages.length === 0) {
      yield* put(actions.fetchAllInboxMessagesFailure());
      return;
    }
    const messages = messagesOf(yield* select(getJovId), rawMessages);
    const forTesters = (yield* select(getDebugInSetting)) && {
      rawMessages,
      sdkState: yield* call(pushInbox.getSDKState),
    };
    yield* put(actions.fetchAllInboxMessagesSuccess({ messages, ...forTesters }));
    if (isRefreshed || messages.length > 0) yield* put(actions.fetchAllInboxMessagesRefreshSuccess());
  } catch {
    yield* put(actions.fetchAllInboxMessagesFailure());
  }
}

function* registerPush() {
  yield* call(pushInbox.setContactKey, yield* select(getJovId));
  yield* call(pushInbox.setAttribute, "Language", yield* select(getSfmcLanguage));
  yield* refreshInbox();
}

export function* registerPushSaga() {
  yield* takeLatest(HOME_PAGE_LOADED, whilePresent(registerPush));
  yield* takeLatest(actions.fetchAllInboxMessages, whilePresent(refreshInbox));
}
