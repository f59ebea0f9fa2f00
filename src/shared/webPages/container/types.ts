// Props and state of a web page screen.
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import type { BridgeCallbacks, BridgeProps, HostState } from "../bridge/types";
import type { WebViewProps } from "../webViewProps";

/** Props from the store: the bridge's, and those that only the screen uses. */
export interface ContainerStateProps extends BridgeProps {
  /** A message that waits to be sent to the open page. */
  sendingPostMessage: unknown;
}

export interface ContainerCallbacks extends BridgeCallbacks {
  onResetSendPostMessageToWebView(): void;
  onPolicyFound(): void;
}

export interface ContainerProps extends WebViewProps, ContainerStateProps, ContainerCallbacks, TopBarProps {
  componentId: string;
  /** Hides the message that covers all screens while there is no network. */
  showWithoutNetwork?(): void;
}

export interface ContainerState extends HostState {
  /** The current load has ended. */
  loadEndOnce: boolean;
  canGoBack: boolean;
  /** The page is going back in its history. */
  goingBack: boolean;
  enableScroll: boolean;
  /** Shows an error message instead of the page: the document can't be loaded, or the page has failed. */
  isPageMissing: boolean;
}
