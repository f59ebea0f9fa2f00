import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { HOME_SCREEN_NAME } from "@/src/utils/homeScreenId";
import { definition } from "../definition";
import { HomeScreen1_5WithSafeArea } from "./HomeScreen1_5";

/** The screen has its own chat button, so the general one is hidden. */
export const homeScreen = bindScreenInfo(definition.moduleName, HOME_SCREEN_NAME, require("../assets/home.png"), {
  key: "UI_HOME_TABS_HOME",
  hideChatbotIcon: true,
})(HomeScreen1_5WithSafeArea, null);
