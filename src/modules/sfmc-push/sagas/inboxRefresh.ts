// Refreshes the customer's inbox. The push service stores its messages on the phone.
import { call, delay, put, race, select } from "typed-redux-saga";
import { getLogger } from "@/framework/log/getLogger";
import { getJovId } from "@/net/auth/authSelectors";
import { getDebugInSetting } from "@/src/shared/customer/selectors";
import * as actions from "@/src/shared/notifications/actions/sfmcActions";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { definition } from "../definition";
import { getCustomersMessages } from "../inboxMessage";
import { getSfmcInboxUnread } from "../selectors";
import { SFMC } from "../services/SFMC";

const logger = getLogger(definition.moduleName);

const RETRY_MS = 30_000;
/**
 * The time limit for the service's response. After that, the customer sees the messages that are already on the phone.
 */
const MAX_REFRESH_MS = 10_000;

interface InboxResult {
  isRefreshed: boolean;
  all: InboxMessage[];
}

function* readInbox() {
  const [isRefreshed = false] = yield* race([call(SFMC.refreshInbox), delay(MAX_REFRESH_MS)]);
  return { isRefreshed, all: yield* call(SFMC.getAllMessages) };
}

/** Shows the number of unread messages on the app's icon. */
export function* updateAppIconBadgeNumber() {
  SFMC.setApplicationIconBadgeNumber(yield* select(getSfmcInboxUnread));
}

function* showMessages({ isRefreshed, all }: InboxResult) {
  const messages = getCustomersMessages(yield* select(getJovId), all);
  const forTesters = (yield* select(getDebugInSetting)) && {
    rawMessages: all,
    sdkState: yield* call(SFMC.getSdkState),
  };
  yield* put(actions.fetchAllInboxMessagesSuccess({ messages, ...forTesters }));
  if (isRefreshed || messages.length > 0) yield* put(actions.fetchAllInboxMessagesRefreshSuccess());
  yield* updateAppIconBadgeNumber();
}

function* showFailure() {
  yield* put(actions.fetchAllInboxMessagesFailure());
  yield* updateAppIconBadgeNumber();
}

/** Shows the messages on the phone. If the service hasn't responded, retries in the background until it does. */
function* refresh() {
  let result = yield* readInbox();
  // Without a response from the service, an empty list doesn't mean that the inbox is empty.
  yield* result.isRefreshed || result.all.length > 0 ? showMessages(result) : showFailure();
  if (!result.isRefreshed) logger.warn("The push service can't be reached. Retrying in the background");
  while (!result.isRefreshed) {
    yield* delay(RETRY_MS);
    result = yield* readInbox();
    if (result.isRefreshed) yield* showMessages(result);
  }
}

export function* refreshInbox() {
  try {
    yield* refresh();
  } catch (error) {
    logger.warn(`The inbox can't be refreshed: ${error}`);
    yield* showFailure();
  }
}
