// The one chain through which every screen of every feature reaches the customer.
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

/** The tab bar draws on half the app, so the system module hands it in at start. */
export function setBottomTabsWrapper(wrapper: Wrapper): void {
  withBottomTabs = wrapper;
}

export const wrapDefaultHOC: Wrapper = (screen) => {
  const innermostFirst = [
    // What the feature itself breaks leaves the bars, and the links.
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
