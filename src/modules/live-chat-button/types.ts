// The chat's settings from the server, and the state of the tab bar and the floating chat button.
import type { FeatureConfig } from "@/framework/state";
import type { Wrapper } from "@/framework/wrappers/wrapper";

/** A message that the chat page receives as the customer's words. */
export interface ChatMessage {
  text?: string;
  value?: string;
}

export interface ChatConfig extends FeatureConfig {
  /** The chat page's address in each language. */
  chatbotUrl?: Record<string, string>;
  vimoPhoto?: string;
  /** Waits until the chat page is ready. The app sets it, never the server. */
  sendingChatbotInjectMessage?: ChatMessage | null;
}

export interface OverlayState {
  /** The distance that the customer has dragged the floating chat button, in points. */
  userOffsetX: number;
  userOffsetY: number;
  numOfBottomTabs: number;
  selectedTabIndex: number;
  /** The tabs that the customer has left, each only once, with the latest at the end. */
  leftTabs: readonly number[];
  homeAppeared: boolean;
  /** True if a screen has asked for the tab bar. */
  showBottomTabs: boolean;
  keyboardShown: boolean;
  hideChatbotIcon: boolean;
}

/** The props of a screen that has the floating chat button. */
export interface FloatingButtonHost {
  setFloatingActionButtonVisible(isVisible: boolean): void;
  /** Changes the button's size and margins. A press calls `props.onPress` after it has opened the chat. */
  setFloatingActionProps(props: object): void;
  setNavigationTopBarVisible(isVisible: boolean): void;
}

declare module "@/framework/state" {
  interface RootState {
    "live-chat-button"?: { config?: ChatConfig; overlay?: OverlayState };
  }
  interface NamedOperations {
    wrapFloatingActionButton: Wrapper;
    showLiveChatButton(screen: Partial<FloatingButtonHost>): void;
    /** Returns the link that the floating button opens instead of the chat. No feature registers it today. */
    getLiveChatDeepLink(state: RootState): string | undefined;
    getNumOfBottomTabs(state: RootState): number;
    getSelectedTabIndex(state: RootState): number;
    /** Returns the previous tab, but never the chat. */
    getUnselectedTabIndex(state: RootState): number;
    getHomeAppeared(state: RootState): boolean;
    getHideChatbotIcon(state: RootState): boolean;
    /** Returns true if a screen has asked for the tab bar, and the keyboard is closed. */
    getShowBottomTabs(state: RootState): boolean;
  }
}
