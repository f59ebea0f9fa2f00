// The contract between a web page screen and its bridge. The screen creates the bridge and gives it access to its props
// and state. The bridge answers the requests that all pages may send, and doesn't depend on any screen.
import type { ConsumerLogin, CustomerProfile } from "@/framework/system/types";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import type { Origin } from "@/platform/links/links";
import type { LoadRequest, PageMessage, WebViewHandle } from "@/platform/webView/WebView";

/** Returned by `WebViewHelper.mapStateToPros`, for all web page screens. */
export interface BridgeProps {
  jovId: string;
  token: string;
  refreshToken: string;
  tokenExpireIn: number;
  tokenFetchTime: string | null;
  language: string;
  corpWebRouteBlackListRegExp: readonly string[];
  corpWebRouteWhiteListRegExp: readonly string[];
  corpWebCookieName: string;
  version: string;
  buildNumber: string;
  appName: string;
  model: string;
  userAgent: string;
  sysVersion: string;
  customerLogin: ConsumerLogin;
  customer: CustomerProfile;
  customerProfile: CustomerProfile;
  connectionType: string;
  preloadWebModuleConfig: unknown;
  currentScreenId: string;
  previousScreenId: string;
  isFullScreen: boolean;
  remoteConfigs: object;
  ga4ClientId: string;
  cacheValues: Readonly<Record<string, unknown>>;
}

/** Returned by `WebViewHelper.mapDispatchToProps`, for all web page screens. */
export interface BridgeCallbacks {
  onOpenSensitiveDeeplink(componentId: string, url: string, origin: Origin): void;
  onSignOut(): void;
  onGaTag(screen: string): void;
  onWebviewDidAppear(screenId: string): void;
  onRecordWebUrlChange(screenId: string, oldScreenId: string): void;
  onPressCloseDisableSpeechBubble(): void;
  onClose(screenId: string): void;
  onKeyboardShowed(shown: boolean): void;
  onTitleChanged(title: string): void;
  webviewOnMessage(record: object): void;
  trackEvent(event: string, params?: object): void;
  trackScreen(currScreenName?: string, prevScreenName?: string, currScreenPath?: string): void;
  onCheckForceLogout(): void;
  onChangeFullScreen(on: boolean, isTrusted?: boolean): void;
  resetNavigation(): void;
  cleanImagePickerCache(): void;
  setCacheValue(id: string, value: unknown): void;
  removeCacheValue(id: string): void;
  onHideBottomTabs(): void;
  onShowBottomTabs(): void;
}

interface LeadFormOptions {
  method: string;
  url: string;
  body?: unknown;
  headers?: Record<string, string>;
}

export interface HostProps extends BridgeProps, BridgeCallbacks, Partial<TopBarProps> {
  componentId: string;
  info?: string;
  skipToken?: boolean;
  /** A script from the link. The page gets no tokens then. */
  injectJs?: string;
  leadFormOptionsMap?: readonly LeadFormOptions[];
}

/** The part of the screen's state that the bridge changes. */
export interface HostState {
  /** A page or a document is loading. */
  loading: boolean;
  /** The page has asked for the loading view. */
  webLoading: boolean;
  webViewHeight: number;
}

export type SetHostState = (patch: Partial<HostState>) => void;

/** The bridge as the screen sees it. */
export interface Bridge {
  /**
   * The address by which the speech bubble is chosen. Pages can change it, so never use it to decide whether a page is
   * trusted.
   */
  currentUrl: string;
  currentPageId: string;
  /** Reported by the web view itself, and set by the screen. Decide by this address whether the page is trusted. */
  reportedUrl: string;

  /** False under another screen and in another tab. What the page opens there would cover what the customer is doing. */
  readonly isInView: boolean;

  setWebview(webview: WebViewHandle | null): void;
  recordIfUrlChange(event: { url?: string }): void;
  recordCurrentUrl(url: string | undefined): void;
  pageIdHandlingForAndroid(path: string | undefined): void;
  trackLocalFileViewer(screen: string): void;
  /** Sends to whatever page is loaded. Returns false if there is none. */
  postMessage(message: unknown): boolean;
  /**
   * Sends only if the loaded page has the same origin as `pageUrl`. Use it for replies, tokens and customers' data:
   * another page may have replaced the one that asked, or may have it in a frame.
   */
  postTo(pageUrl: string, message: unknown): boolean;
  /** Answers a request with `postTo`. If the request has no action, the reply has none either. */
  reply(pageUrl: string, request: { action?: string; messageId?: unknown }, body?: unknown): boolean;
  getVimoUserAgent(): string;
  /** Returns false if the screen has to handle the message itself. */
  handleWebViewMessage(event: PageMessage, trackerRecord?: object): boolean;
  handleOpenPdf(url: string): void;
  /** `pageUrl` is the page that sent the link, by default the loaded one. */
  handleOpenDeepLink(link: string, pageUrl?: string): void;
  onShouldStartLoadWithRequest(request: LoadRequest): boolean;
  isTrustedPage(url: string): boolean;
}
