// Applies all wrappers that every screen needs.
import { actionRegistry } from "../registries";
import { withBottomTabsVisible } from "./withBottomTabsVisible";
import { withChatbotIconVisible } from "./withChatbotIconVisible";
import { withErrorBoundary } from "./withErrorBoundary";
import { withFocusManager } from "./withFocusManager";
import { withGestureRoot } from "./withGestureRoot";
import { withSafeArea } from "./withSafeArea";
import { withTopNavBar } from "./withTopNavBar";
import type { Wrapper } from "./wrapper";

declare module "@/framework/state" {
  interface NamedOperations {
    wrapDeepLinkHOC: Wrapper;
    wrapNetworkErrorHOC: Wrapper;
  }
}

const asIs: Wrapper = (screen) => screen;

let withBottomTabs = asIs;

/** The system feature passes the tab bar in, because it depends on many other parts of the app. */
export function setBottomTabsWrapper(wrapper: Wrapper): void {
  withBottomTabs = wrapper;
}

export const wrapDefaultHOC: Wrapper = (screen) => {
  const innermostFirst = [
    // Inside the bars and the link handling, so that both still work if the screen throws.
    withErrorBoundary,
    actionRegistry.getActionByName("wrapDeepLinkHOC") ?? asIs,
    actionRegistry.getActionByName("wrapNetworkErrorHOC") ?? asIs,
    withBottomTabs,
    withTopNavBar,
    withSafeArea,
    withBottomTabsVisible,
    withChatbotIconVisible,
    withFocusManager,
    withGestureRoot,
    withErrorBoundary,
  ];
  return innermostFirst.reduce((wrapped, wrap) => wrap(wrapped), screen);
};
