import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

import { MY_PRIVILEGES_HOME_SCREEN_NAME } from "./names";

const MyPrivilegesContainer = lateComponent(
  () => (require("./MyPrivilegesContainer") as typeof import("./MyPrivilegesContainer")).MyPrivilegesContainer,
);

export const myPrivilegesScreen = bindScreenInfo(
  definition.moduleName,
  MY_PRIVILEGES_HOME_SCREEN_NAME,
  require("../assets/icon-myprivileges.png"),
  { key: "UI_HOME_TABS_MY_PRIVILEGES" },
  true,
)(MyPrivilegesContainer, "UI_MY_PRIVILEGES");
