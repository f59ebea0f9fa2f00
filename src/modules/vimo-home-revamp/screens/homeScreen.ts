import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { definition } from "../definition";
import { HomePage } from "./HomePage";

export const homeScreen = bindScreenInfo(definition.moduleName, "home", require("../assets/home.png"), {
  key: "UI_HOME_TABS_HOME",
})(HomePage);
