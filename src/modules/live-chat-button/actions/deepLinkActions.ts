import { createAction } from "@reduxjs/toolkit";
import { createLinkActions } from "@/src/utils/createLinkActions";
import type { ChatMessage } from "../types";

const type = (name: string) => `app/live-chat-button/actions/deepLinkActions/${name}`;

/** Queues a message for the chat page; null once it's posted. */
export const sendChatbotInjectMessageToChatbotWebView = createAction<ChatMessage | null>(
  type("SEND_CHATBOT_INJECT_MESSAGE"),
);

/** Leads to the chat, with `message` as the JSON text of what the page is to receive. */
export const chatLink = createLinkActions("live-chat-button", "DEEPLINK_VIMO_CHAT");
export const deepLinkToVimoChat = chatLink.request;
