import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyTabPage } from "@/src/utils/lazyTabPage";
import { definition } from "../definition";
import { InboxPage } from "./InboxPage";

const InboxTab = lazyTabPage(() => InboxPage);

export const inboxScreen = bindScreenInfo(
  definition.moduleName,
  "home",
  require("../assets/tabicon-notification-grey.png"),
  { key: "UI_HOME_TABS_NOTIFICATIONS" },
  false,
  true,
)(InboxTab, "UI_NOTIFICATIONS");
