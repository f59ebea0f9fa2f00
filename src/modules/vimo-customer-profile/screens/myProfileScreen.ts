import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const ProfileTab = lateComponent(() => (require("./ProfileTab") as typeof import("./ProfileTab")).ProfileTab);

export const myProfileScreen = bindScreenInfo(
  definition.moduleName,
  "home",
  require("../assets/icon-myprofile-grey-mobile.png"),
  { key: "UI_HOME_TABS_MY_PROFILE" },
)(ProfileTab, null);
