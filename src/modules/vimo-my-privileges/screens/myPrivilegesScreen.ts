import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { MyPrivilegesContainer } from "./MyPrivilegesContainer";
import { MY_PRIVILEGES_HOME_SCREEN_NAME } from "./names";

export const myPrivilegesScreen = bindScreenInfo(
  definition.moduleName,
  MY_PRIVILEGES_HOME_SCREEN_NAME,
  require("../assets/icon-myprivileges.png"),
  { key: "UI_HOME_TABS_MY_PRIVILEGES" },
  true,
)(
  lateComponent(() => MyPrivilegesContainer),
  "UI_MY_PRIVILEGES",
);
