import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { ProfileTab } from "./ProfileTab";

export const myProfileScreen = bindScreenInfo(
  definition.moduleName,
  "home",
  require("../assets/icon-myprofile-grey-mobile.png"),
  { key: "UI_HOME_TABS_MY_PROFILE" },
)(
  lazyComponent(() => ProfileTab),
  null,
);
