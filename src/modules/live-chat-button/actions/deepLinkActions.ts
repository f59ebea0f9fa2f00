import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { PlainFailure } from "@/net/plainFailure";
import type { ChatMessage } from "../types";

const type = (name: string) => `app/live-chat-button/actions/deepLinkActions/${name}`;

/** Queues a message for the chat page; null once it's posted. */
const SEND_CHATBOT_INJECT_MESSAGE = type("SEND_CHATBOT_INJECT_MESSAGE");
export const sendChatbotInjectMessageToChatbotWebView = createAction<ChatMessage | null>(SEND_CHATBOT_INJECT_MESSAGE);

/** Leads to the chat, with `message` as the JSON text of what the page is to receive. */
const DEEPLINK_VIMO_CHAT_REQUEST = type("DEEPLINK_VIMO_CHAT_REQUEST");
export const deepLinkToVimoChat = createAction(DEEPLINK_VIMO_CHAT_REQUEST, withLink);

const DEEPLINK_VIMO_CHAT_SUCCESS = type("DEEPLINK_VIMO_CHAT_SUCCESS");
export const deepLinkVimoChatSuccess = createAction(DEEPLINK_VIMO_CHAT_SUCCESS);
const DEEPLINK_VIMO_CHAT_FAILURE = type("DEEPLINK_VIMO_CHAT_FAILURE");
export const deepLinkVimoChatFailure = createAction<PlainFailure>(DEEPLINK_VIMO_CHAT_FAILURE);
