import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { ProfileTab } from "./ProfileTab";

export const myProfileScreen = bindScreenInfo(
  definition.moduleName,
  "home",
  require("../assets/icon-myprofile-grey-mobile.png"),
  { key: "UI_HOME_TABS_MY_PROFILE" },
)(
  lateComponent(() => ProfileTab),
  null,
);
