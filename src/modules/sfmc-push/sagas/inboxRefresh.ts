// Brings the customer's inbox from the push service, which keeps it on the phone.
import { call, delay, put, select } from "typed-redux-saga";
import { getJovId } from "@/net/auth/authSelectors";
import { getDebugInSetting } from "@/src/modules/vimo-home-revamp/selectors";
import * as actions from "../actions/sfmcActions";
import { messagesOf } from "../inboxMessage";
import { getSfmcInboxUnread } from "../selectors";
import { SFMC } from "../services/SFMC";
import type { InboxMessage } from "../types";

const RETRY_MS = 30_000;

interface Round {
  isRefreshed: boolean;
  all: InboxMessage[];
}

function* readInbox() {
  const isRefreshed = yield* call(SFMC.refreshInbox);
  return { isRefreshed, all: yield* call(SFMC.getAllMessages) };
}

/** Without the service, an empty inbox says nothing. */
const saysNothing = ({ isRefreshed, all }: Round) => !isRefreshed && all.length === 0;

/** Tries until the service answers. After the first round the customer sees nothing of it. */
function* waitForInbox() {
  let round = yield* readInbox();
  if (saysNothing(round)) yield* put(actions.fetchAllInboxMessagesFailure());
  while (saysNothing(round)) {
    yield* delay(RETRY_MS);
    round = yield* readInbox();
  }
  return round;
}

function* refresh() {
  const { isRefreshed, all } = yield* waitForInbox();
  const messages = messagesOf(yield* select(getJovId), all);
  const forTesters = (yield* select(getDebugInSetting)) && {
    rawMessages: all,
    sdkState: yield* call(SFMC.getSdkState),
  };
  yield* put(actions.fetchAllInboxMessagesSuccess({ messages, ...forTesters }));
  if (isRefreshed || messages.length > 0) yield* put(actions.fetchAllInboxMessagesRefreshSuccess());
}

/** The number at the app's icon is that of the unread messages. */
export function* updateAppIconBadgeNumber() {
  SFMC.setApplicationIconBadgeNumber(yield* select(getSfmcInboxUnread));
}

export function* refreshInbox() {
  try {
    yield* refresh();
  } catch {
    yield* put(actions.fetchAllInboxMessagesFailure());
  }
  yield* updateAppIconBadgeNumber();
}
