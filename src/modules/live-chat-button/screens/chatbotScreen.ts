import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyTabPage } from "@/src/utils/lazyTabPage";
import { definition } from "../definition";
import { ChatbotPage } from "./ChatbotPage";

const ChatbotTab = lazyTabPage(() => ChatbotPage);

/** The chat button stands where other tabs have their picture. */
const chatTab = bindScreenInfo(definition.moduleName, "webView", undefined, {
  key: "UI_HOME_TABS_ASK_VIMO",
  hideChatbotIcon: true,
  hideBottomTabs: true,
})(ChatbotTab, null);

/** No tab bar leads out of here. The chat itself does, also without network. */
export const chatbotScreen = Object.assign(chatTab, { beginsWithoutNetwork: true });
