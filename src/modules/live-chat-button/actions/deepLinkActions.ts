import { createAction } from "@reduxjs/toolkit";
import type { ChatMessage } from "../types";

/** Queues a message for the chat page; null once it's posted. */
export const SEND_CHATBOT_INJECT_MESSAGE = "app/live-chat-button/actions/deepLinkActions/SEND_CHATBOT_INJECT_MESSAGE";
export const sendChatbotInjectMessageToChatbotWebView = createAction<ChatMessage | null>(SEND_CHATBOT_INJECT_MESSAGE);
