import { call, put, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { isAnybodys } from "@/net/linkOrigins";
import { plainFailure } from "@/net/plainFailure";
import { goToTab } from "@/src/utils/goToTab";
import { whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/deepLinkActions";
import { definition } from "../definition";
import { getChatbotServiceEnabled } from "../selectors";
import type { ChatMessage } from "../types";

/** Anybody can write a link, and the chat page expects a record. */
function readMessage(text: string): ChatMessage {
  const message: unknown = JSON.parse(decodeURIComponent(text));
  if (typeof message !== "object" || message === null) throw new Error("The chat takes no such message");
  return message;
}

function* goToChat({ payload: { url, origin } }: ReturnType<typeof actions.deepLinkToVimoChat>) {
  try {
    if (!(yield* select(getChatbotServiceEnabled))) throw new Error("There is no chat");
    const [message] = [deepLinkParse(url).query.message].flat();
    yield* call(goToTab, definition.moduleName);
    // The chat answers it as the customer's own words.
    if (message && !isAnybodys(origin))
      yield* put(actions.sendChatbotInjectMessageToChatbotWebView(readMessage(message)));
    yield* put(actions.deepLinkVimoChatSuccess());
  } catch (error) {
    yield* put(actions.deepLinkVimoChatFailure(plainFailure(error)));
  }
}

export function* deepLinkSaga() {
  yield* takeLatest(actions.deepLinkToVimoChat, whilePresent(goToChat));
}
