import type { Action } from "@/framework/state";
import { sendChatbotInjectMessageToChatbotWebView } from "../actions/deepLinkActions";
import { settingsReducer } from "../definition";
import type { ChatConfig } from "../types";

export function configReducer(state: ChatConfig | undefined, action: Action): ChatConfig {
  if (sendChatbotInjectMessageToChatbotWebView.match(action)) {
    return { ...state, sendingChatbotInjectMessage: action.payload };
  }
  return settingsReducer(state, action);
}
