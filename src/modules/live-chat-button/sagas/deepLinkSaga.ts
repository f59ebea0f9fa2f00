import { call, put, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { FollowedLink } from "@/framework/withLink";
import { isAnonymous } from "@/net/linkOrigins";
import { linkHandler } from "@/src/utils/createLinkActions";
import { goToTab } from "@/src/utils/goToTab";
import { latest } from "@/src/utils/guarded";
import { chatLink, sendChatbotInjectMessageToChatbotWebView } from "../actions/deepLinkActions";
import { definition } from "../definition";
import { getChatbotServiceEnabled } from "../selectors";
import type { ChatMessage } from "../types";

/** Throws if the text isn't a JSON object, which the chat page expects. */
function readMessage(text: string): ChatMessage {
  const message: unknown = JSON.parse(decodeURIComponent(text));
  if (typeof message !== "object" || message === null) throw new Error("The chat message isn't an object");
  return message;
}

function* goToChat({ url, origin }: FollowedLink) {
  if (!(yield* select(getChatbotServiceEnabled))) throw new Error("The chat isn't configured");
  const [message] = [deepLinkParse(url).query.message].flat();
  yield* call(goToTab, definition.moduleName);
  // The chat treats the message as the customer's own words, so it mustn't come from an unknown sender.
  if (message && !isAnonymous(origin)) yield* put(sendChatbotInjectMessageToChatbotWebView(readMessage(message)));
}

export function* deepLinkSaga() {
  yield* latest(chatLink.request, linkHandler(chatLink, goToChat));
}
