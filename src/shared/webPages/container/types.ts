// What a screen with a web page is given, and what it keeps.
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import type { BridgeCallbacks, BridgeProps, HostState } from "../bridge/types";
import type { WebViewProps } from "../webViewProps";

/** From the state, beside what the bridge takes from there. */
export interface ContainerStateProps extends BridgeProps {
  /** Waits for the page that is open. */
  sendingPostMessage: unknown;
}

export interface ContainerCallbacks extends BridgeCallbacks {
  onResetSendPostMessageToWebView(): void;
  onPolicyFound(): void;
}

export interface ContainerProps extends WebViewProps, ContainerStateProps, ContainerCallbacks, TopBarProps {
  componentId: string;
  /** Takes away the message that covers all screens while there is no network. */
  showWithoutNetwork?(): void;
}

export interface ContainerState extends HostState {
  /** The end of the load has been dealt with. */
  loadEndOnce: boolean;
  canGoBack: boolean;
  /** A step back in the page's history is under way. */
  goingBack: boolean;
  enableScroll: boolean;
  /** The document that the screen was opened for can't be had, or its page has failed: a message stands in its place. */
  isPageMissing: boolean;
}
