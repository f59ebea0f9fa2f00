import { createAction } from "@reduxjs/toolkit";
import { createLinkActions } from "@/src/utils/createLinkActions";
import type { ChatMessage } from "../types";

const type = (name: string) => `app/live-chat-button/actions/deepLinkActions/${name}`;

/** Stores a message until the chat page can receive it. Null removes it. */
export const sendChatbotInjectMessageToChatbotWebView = createAction<ChatMessage | null>(
  type("SEND_CHATBOT_INJECT_MESSAGE"),
);

/** The link to the chat. Its `message` is JSON, which the chat page receives. */
export const chatLink = createLinkActions("live-chat-button", "DEEPLINK_VIMO_CHAT");
export const deepLinkToVimoChat = chatLink.request;
