import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const InboxPage = lateComponent(() => (require("./InboxPage") as typeof import("./InboxPage")).InboxPage);

export const inboxScreen = bindScreenInfo(
  definition.moduleName,
  "home",
  require("../assets/notifications.png"),
  { key: "UI_HOME_TABS_NOTIFICATIONS" },
  false,
  true,
)(InboxPage);
