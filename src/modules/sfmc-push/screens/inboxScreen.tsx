// All tabs are there at once. This one draws its messages when it first comes into view.
import { useState } from "react";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const InboxPage = lateComponent(() => (require("./InboxPage") as typeof import("./InboxPage")).InboxPage);

function InboxTab(props: { componentId: string } & TopBarProps) {
  const [wasInView, setWasInView] = useState(false);
  useScreenEvents(props.componentId, { componentDidAppear: () => setWasInView(true) });
  return wasInView && <InboxPage {...props} />;
}

export const inboxScreen = bindScreenInfo(
  definition.moduleName,
  "home",
  require("../assets/tabicon-notification-grey.png"),
  { key: "UI_HOME_TABS_NOTIFICATIONS" },
  false,
  true,
)(InboxTab);
