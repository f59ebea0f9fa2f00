// Handles the chat button. It opens the chat tab, or another chat page if that tab is already selected.
import { useCallback, useEffect, useRef } from "react";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { navigate, popToRoot, setCurrentTabIndex } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getTopBarTitle } from "@/framework/system/navigationSelectors";
import { getSelectedTabIndex, getUnselectedTabIndex } from "@/framework/system/tabSelectors";
import { frontScreenId, onNavigationEvent } from "@/platform/navigation/navigation";
import { trackPartnerAndChatbot } from "@/src/shared/analytics/actions/analyticsEvents";
import { getOverlayButtonTabIndex } from "./bottomTabRules";

const chatScreen = () => screenRegistry.getScreenByModuleScreen("live-chat-button", "webView");

function pushChatbotScreen(componentId: string): void {
  navigate(componentId, chatScreen()?.component, "", {
    isNewInstance: true,
    isHideBottomTabs: true,
    isHideTopbarBackButton: false,
    isTopbarTransparent: true,
    isHideTopbarCloseButton: true,
  });
}

/** Returns false for overlays. They send the same events, but have ids of their own. */
const isScreen = (componentId: string) => componentId.startsWith("Component");

/**
 * Selects the chat tab, and opens a chat page if another page is in front there. When the customer leaves the tab, it
 * goes back to its first screen. Returns a function that removes the listeners.
 */
function selectChatbotTab(index: number): () => void {
  const endArrival = onNavigationEvent("componentDidAppear", ({ componentId, componentName }) => {
    if (!isScreen(componentId)) return;
    endArrival();
    if (componentName !== chatScreen()?.id) pushChatbotScreen(componentId);
  });
  const endVisit = onNavigationEvent("componentDidDisappear", ({ componentId }) => {
    if (!isScreen(componentId) || getSelectedTabIndex(store.getState()) === index) return;
    endVisit();
    popToRoot(componentId);
  });
  setCurrentTabIndex(index);
  return () => {
    endArrival();
    endVisit();
  };
}

function trackChat(screenPath: string | undefined, label: string | undefined): void {
  const place = [screenPath, label, getTopBarTitle(store.getState())].filter(Boolean).join(" - ");
  store.dispatch({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "trackEvent",
      eventCategory: "chatbot and partners",
      eventAction: "chatbot",
      eventLabel: place,
    },
  });
  trackPartnerAndChatbot("chatbot");
}

/** Returns the press handler of a screen's chat button. */
export function useChatButton(screenPath: string | undefined, label: string | undefined): () => void {
  const forgetVisit = useRef<() => void>(undefined);
  // Removes the listeners with the screen. After a new start of the app, they would act on the new screens.
  useEffect(() => () => forgetVisit.current?.(), []);

  return useCallback(() => {
    const state = store.getState();
    const index = getOverlayButtonTabIndex(state);
    if (getSelectedTabIndex(state) === index) pushChatbotScreen(frontScreenId());
    else {
      forgetVisit.current?.();
      forgetVisit.current = selectChatbotTab(index);
    }
    trackChat(screenPath, label);
  }, [screenPath, label]);
}

/** Selects the tab from which the customer came. */
export function selectPrevTab(): void {
  setCurrentTabIndex(getUnselectedTabIndex(store.getState()) ?? 0);
}
