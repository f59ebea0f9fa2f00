// The chat's settings from the server, and the state of the tab bar.
import type { FeatureConfig } from "@/framework/state";
import type { Wrapper } from "@/framework/wrappers/wrapper";

/** An entry that the chat page is to receive. */
export interface ChatMessage {
  text?: string;
  value?: string;
}

export interface ChatConfig extends FeatureConfig {
  /** The chat page's address by language. */
  chatbotUrl?: Record<string, string>;
  vimoPhoto?: string;
  /** Waits until the chat page is ready. Never comes from the server. */
  sendingChatbotInjectMessage?: ChatMessage | null;
}

export interface OverlayState {
  /** How far the customer has dragged the floating chat button. */
  userOffsetX: number;
  userOffsetY: number;
  numOfBottomTabs: number;
  selectedTabIndex: number;
  /** The tabs that the customer has left, each once, the last at the end. */
  leftTabs: readonly number[];
  homeAppeared: boolean;
  /** Some screen wants the tab bar. */
  showBottomTabs: boolean;
  keyboardShown: boolean;
  hideChatbotIcon: boolean;
}

/** What a screen gets that has the floating chat button. */
export interface FloatingButtonHost {
  setFloatingActionButtonVisible(isVisible: boolean): void;
  /** Changes the button's looks. An `onPress` runs after the button's own. */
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
    /** Where the floating button leads instead of the chat. So far no feature says. */
    getLiveChatDeepLink(state: RootState): string | undefined;
    getNumOfBottomTabs(state: RootState): number;
    getSelectedTabIndex(state: RootState): number;
    /** Where a tab's way back leads. */
    getUnselectedTabIndex(state: RootState): number;
    getHomeAppeared(state: RootState): boolean;
    getHideChatbotIcon(state: RootState): boolean;
    /** Whether the tab bar is to be drawn. */
    getShowBottomTabs(state: RootState): boolean;
  }
}
