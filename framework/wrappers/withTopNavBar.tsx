import type { ScreenInfo } from "../navigation/screenInfo";
import { TopNavBar } from "./TopNavBar";
import { createWrapper } from "./wrapper";

/** Adds the app's top bar, which the screen can change. */
export const withTopNavBar = createWrapper("withTopNavBar", (Screen) => (props) => (
  <TopNavBar
    componentId={props.componentId}
    topBar={props.topBar}
    isTopbarTransparent={props.isTopbarTransparent}
    ownTitle={(Screen as Partial<ScreenInfo>).title}
    tabLabel={(Screen as Partial<ScreenInfo>).bottomTabTextOptions?.key}
  >
    {(bar) => <Screen {...props} {...bar} />}
  </TopNavBar>
));
