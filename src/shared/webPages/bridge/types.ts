// What a screen with a web page and the message bridge know of each other. The screen owns its bridge and hands in
// the way to its properties and state; the bridge answers what all pages may ask and knows no screen.
import type { ConsumerLogin, CustomerProfile } from "@/framework/system/types";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import type { Origin } from "@/platform/links/links";
import type { LoadRequest, PageMessage, WebViewHandle } from "@/platform/webView/WebView";

/** What `WebViewHelper.mapStateToPros` gives every screen with a web page. */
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

/** What `WebViewHelper.mapDispatchToProps` gives every screen with a web page. */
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
  /** A page into which a link put a script gets no tokens. */
  injectJs?: string;
  leadFormOptionsMap?: readonly LeadFormOptions[];
}

/** The keys of the screen's state that the bridge changes. */
export interface HostState {
  /** A document is on its way. */
  loading: boolean;
  /** The page's own loading sign is on. */
  webLoading: boolean;
  webViewHeight: number;
}

export type SetHostState = (patch: Partial<HostState>) => void;

/** The bridge as the screen sees it. */
export interface Bridge {
  /** The page that the speech bubble goes by. Pages can write it, so no secret depends on it. */
  currentUrl: string;
  currentPageId: string;
  /** The address that the web view itself reports. The screen keeps it, and only it is tested for trust. */
  reportedUrl: string;

  /** Whether the page may open other screens, apps and documents. */
  mayOpenLinks(): boolean;
  setWebview(webview: WebViewHandle | null): void;
  recordIfUrlChange(event: { url?: string }): void;
  recordCurrentUrl(url: string | undefined): void;
  pageIdHandlingForAndroid(path: string | undefined): void;
  trackLocalFileViewer(screen: string): void;
  /** To whatever page is there. False when there was none. */
  postMessage(message: unknown): boolean;
  /** To the page that asked, and to no other that has taken its place or frames it: replies, tokens, customers' data. */
  postTo(pageUrl: string, message: unknown): boolean;
  /** The answer to a request, for the page that sent it. A request without an action isn't named in the answer. */
  reply(pageUrl: string, request: { action?: string; messageId?: unknown }, body?: unknown): boolean;
  getVimoUserAgent(): string;
  /** False: the screen goes on with its own actions. */
  handleWebViewMessage(event: PageMessage, trackerRecord?: object): boolean;
  handleOpenPdf(url: string): void;
  /** `pageUrl` is the page that asks. Without it the page that is open counts. */
  handleOpenDeepLink(link: string, pageUrl?: string): void;
  onShouldStartLoadWithRequest(request: LoadRequest): boolean;
  isTrustedPage(url: string): boolean;
}
