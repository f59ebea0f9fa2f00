import { createAction } from "@reduxjs/toolkit";
import { createLinkActions } from "@/src/utils/createLinkActions";
import type { ChatMessage } from "../types";

const type = (name: string) => `app/live-chat-button/actions/deepLinkActions/${name}`;

/** Queues a message for the chat page. Null once the page has received it. */
export const sendChatbotInjectMessageToChatbotWebView = createAction<ChatMessage | null>(
  type("SEND_CHATBOT_INJECT_MESSAGE"),
);

/** The link to the chat. Its `message` is JSON, which the chat page receives. */
export const chatLink = createLinkActions("live-chat-button", "DEEPLINK_VIMO_CHAT");
export const deepLinkToVimoChat = chatLink.request;
