import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyTabPage } from "@/src/utils/lazyTabPage";
import { definition } from "../definition";
import { ChatbotPage } from "./ChatbotPage";

const ChatbotTab = lazyTabPage(() => ChatbotPage);

/** Has no icon: the tab bar draws the chat button there. */
const chatTab = bindScreenInfo(definition.moduleName, "webView", undefined, {
  key: "UI_HOME_TABS_ASK_VIMO",
  hideChatbotIcon: true,
  hideBottomTabs: true,
})(ChatbotTab, null);

/** Mounts without a network, too: there is no tab bar on this screen, so only the chat itself can show a way out. */
export const chatbotScreen = Object.assign(chatTab, { beginsWithoutNetwork: true });
