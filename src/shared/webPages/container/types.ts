// What a screen with a web page is given, and what it keeps.
import type { CustomerPolicy } from "@/framework/system/types";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import type { PolicyNumbers } from "@/src/shared/policies/group/bannerActions";
import type { ClaimHistoryBanner, FloatingBanner, SpeechBanner } from "@/src/shared/policies/group/types";
import type { BridgeCallbacks, BridgeProps, HostState } from "../bridge/types";
import type { WebViewProps } from "../webViewProps";

/** From the state, beside what the bridge takes from there. */
export interface ContainerStateProps extends BridgeProps {
  /** Waits for the page that is open. */
  sendingPostMessage: unknown;
  giDocumentAPI: readonly string[];
  policies: readonly CustomerPolicy[];
  /** The check-coverage page's. */
  bannerContent: FloatingBanner;
  claimHistoryBanner: ClaimHistoryBanner;
  claimHistorySpeechPopup: SpeechBanner;
  webinarBanner: SpeechBanner;
}

export interface ContainerCallbacks extends BridgeCallbacks {
  onResetSendPostMessageToWebView(): void;
  onPolicyFound(): void;
  fetchCoverageBanner(numbers: PolicyNumbers): void;
  fetchClaimHistoryBanner(numbers: PolicyNumbers): void;
  fetchWebinarBanner(numbers: PolicyNumbers): void;
}

export interface ContainerProps extends WebViewProps, ContainerStateProps, ContainerCallbacks, TopBarProps {
  componentId: string;
  /** Takes away the message that covers all screens while there is no network. */
  showWithoutNetwork?(): void;
}

export interface BannerState extends PolicyNumbers {
  /** The check-coverage page of a group medical plan is open. */
  isBenefitCoverage: boolean;
  coverageBannerIsClose: boolean;
  isOnEbClaimHistoryWebView: boolean;
  /** The claim-history panel opens once for each screen. */
  isEbClaimHistoryBannerShown: boolean;
  isEbWebinarConfirmationScreen: boolean;
  /** By the customer or by the page. */
  isEbClaimHistoryScreenClosedByWeb: boolean;
}

export interface ContainerState extends HostState, BannerState {
  /** The end of the load has been dealt with. */
  loadEndOnce: boolean;
  canGoBack: boolean;
  /** A step back in the page's history is under way. */
  goingBack: boolean;
  enableScroll: boolean;
  /** The document that the screen was opened for can't be had, or its page has failed: a message stands in its place. */
  isPageMissing: boolean;
}
