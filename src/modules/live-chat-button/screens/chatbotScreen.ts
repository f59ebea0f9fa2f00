import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateTabPage } from "@/src/utils/lateTabPage";
import { definition } from "../definition";

const ChatbotTab = lateTabPage(() => (require("./ChatbotPage") as typeof import("./ChatbotPage")).ChatbotPage);

/** The chat button stands where other tabs have their picture. */
export const chatbotScreen = bindScreenInfo(definition.moduleName, "webView", undefined, {
  key: "UI_HOME_TABS_ASK_VIMO",
  hideChatbotIcon: true,
  hideBottomTabs: true,
})(ChatbotTab);
