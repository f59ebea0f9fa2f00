import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { definition } from "../definition";

/** Hardly anybody begins with the chat, so its page is evaluated when it first opens. */
function Chatbot(props: object) {
  const { ChatbotPage } = require("./ChatbotPage") as typeof import("./ChatbotPage");
  return <ChatbotPage {...(props as React.ComponentProps<typeof ChatbotPage>)} />;
}

/** The chat button stands where other tabs have their picture. */
export const chatbotScreen = bindScreenInfo(definition.moduleName, "webView", undefined, {
  key: "UI_HOME_TABS_ASK_VIMO",
  hideChatbotIcon: true,
  hideBottomTabs: true,
})(Chatbot);
