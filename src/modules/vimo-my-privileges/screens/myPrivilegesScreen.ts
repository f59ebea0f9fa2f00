import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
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
  lazyComponent(() => MyPrivilegesContainer),
  "UI_MY_PRIVILEGES",
);
