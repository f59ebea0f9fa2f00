// The bridge between a web page and the app. The page posts `{action, messageId, payload}` as JSON, and receives
// replies and other messages as "reactNativeMessage" events on its document. Each web page screen has its own bridge.
// If the bridge returns false for a message, the screen handles it.
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { os } from "@/platform/device/os";
import { isWebViewAddress } from "@/platform/links/linkRules";
import { openUrl } from "@/platform/links/links";
import { isInFront, isOpenScreen } from "@/platform/navigation/navigation";
import type { LoadRequest, PageMessage, WebViewHandle } from "@/platform/webView/WebView";
import { showDocumentError } from "@/src/utils/showDocumentError";
import { literal, onlyAt } from "../scriptPieces";
import { downloadAndOpen } from "./files";
import { mapDispatchToProps, mapStateToPros } from "./hostProps";
import { OpenLimiter } from "./OpenLimiter";
import { pageActions } from "./pageActions";
import { getPageId } from "./pageIds";
import { followLink } from "./pageLinks";
import { type Fields, isRecord, parse } from "./pageRequest";
import type { Bridge, HostProps, HostState, SetHostState } from "./types";
import { MAX_WEBVIEW_LOADING_IN_SECOND, VIMOJS_VIMO_RESPONSE } from "./webViewBridge";

const deliver = (message: unknown): string =>
  `document.dispatchEvent(new CustomEvent("reactNativeMessage", { detail: ${literal(message)} }));`;

function messageOf(data: string): (Fields & { action: string }) | undefined {
  const message = parse(data);
  return isRecord(message) && typeof message.action === "string" ? { ...message, action: message.action } : undefined;
}

export class WebViewHelper implements Bridge {
  static mapStateToPros = mapStateToPros;
  static mapDispatchToProps = mapDispatchToProps;

  currentUrl = "";
  currentPageId = "";
  reportedUrl = "";
  private webview: WebViewHandle | null = null;
  private webLoadingTimeout?: ReturnType<typeof setTimeout>;
  private readonly openings = new OpenLimiter();

  constructor(
    private readonly getProps: () => HostProps,
    _getState: () => HostState,
    private readonly setState: SetHostState,
  ) {}

  setWebview(webview: WebViewHandle | null): void {
    this.webview = webview;
  }

  // ---- the visible page ----

  recordIfUrlChange({ url }: { url?: string }): void {
    if (!url) return;
    try {
      this.getProps().onRecordWebUrlChange(getPageId(url), this.currentPageId);
    } catch {
      // Ignored: only the speech bubble depends on it.
    }
  }

  recordCurrentUrl(url: string | undefined): void {
    this.recordIfUrlChange({ url });
    this.currentUrl = url || this.currentUrl;
    this.currentPageId = getPageId(this.currentUrl);
  }

  /** Android: reads the page's id from the path that the page reports to analytics. It comes after the first ":/". */
  pageIdHandlingForAndroid(path: string | undefined): void {
    const page = os() === "android" && path?.split(":/")[1];
    if (page) this.recordCurrentUrl(`/${page}`);
  }

  trackLocalFileViewer(screen: string): void {
    try {
      this.getProps().onGaTag(screen);
    } catch {
      // Ignored: the file opens without analytics, too.
    }
  }

  // ---- to the page ----

  /** An arrow function, since screens pass it on as a callback. */
  postMessage = (message: unknown): boolean => this.run(() => deliver(message));

  postTo(pageUrl: string, message: unknown): boolean {
    return this.run(() => onlyAt(pageUrl, deliver(message)));
  }

  reply(pageUrl: string, { action, messageId }: { action?: string; messageId?: unknown }, body?: unknown): boolean {
    const payload = { action, messageId, status: "OK", body };
    return this.postTo(pageUrl, JSON.stringify({ action: VIMOJS_VIMO_RESPONSE, payload }));
  }

  private run(script: () => string): boolean {
    try {
      this.webview?.run(script());
      return this.webview !== null;
    } catch {
      return false;
    }
  }

  // ---- from the page ----

  handleWebViewMessage({ data, url }: PageMessage, trackerRecord?: object): boolean {
    const message = messageOf(data);
    if (!message) return false;
    const { action, messageId, payload } = message;
    if (action.includes("vimo-loading-widget-update")) return this.showPageLoading(message);
    const isTrusted = this.isTrustedPage(url);
    const { isInView } = this;
    if (!this.openings.allows(action, { isInView, isTrusted })) return true;

    const act = pageActions.get(action);
    // Unlike the bridge's other replies, the one to READY leaves out the action.
    const asked = action === "@VIMO_JS/READY" ? { messageId } : { action, messageId };
    try {
      act?.({
        message,
        payload: isRecord(payload) ? payload : {},
        pageUrl: url,
        isTrusted,
        isInView,
        trackerRecord,
        host: this.getProps(),
        setState: this.setState,
        bridge: this,
        reply: (body) => void this.reply(url, asked, body),
      });
    } catch {
      return false;
    }
    return act !== undefined;
  }

  /** Shows or hides the loading view at the page's request. Hides it after a while, in case the page forgets to. */
  private showPageLoading({ detail }: Fields): boolean {
    const isShown = isRecord(detail) && detail.show === true;
    clearTimeout(this.webLoadingTimeout);
    if (isShown) {
      const hide = () => this.setState({ webLoading: false });
      this.webLoadingTimeout = setTimeout(hide, MAX_WEBVIEW_LOADING_IN_SECOND * 1000);
    }
    this.setState({ webLoading: isShown });
    return true;
  }

  // ---- links and documents ----

  handleOpenPdf(url: string): void {
    // The loading view may already be showing for this link. Hides it, since no page will load.
    this.setState({ loading: false });
    // Pages keep running under other screens, but mustn't open a document there.
    if (isInFront(this.getProps().componentId)) downloadAndOpen(url).catch(showDocumentError);
  }

  handleOpenDeepLink(link: string, pageUrl = this.reportedUrl): void {
    const isTrusted = this.isTrustedPage(pageUrl);
    if (isTrusted || this.isInView) followLink(this.getProps(), link, isTrusted);
  }

  onShouldStartLoadWithRequest({ url }: LoadRequest): boolean {
    if (url === "about:blank") return false;
    if (url.endsWith(".pdf")) {
      this.handleOpenPdf(url);
      return false;
    }
    if (/^(tel|mailto):/.test(url) && this.isInView) openUrl(url);
    return isWebViewAddress(url);
  }

  // ---- trust and visibility ----

  /**
   * Returns true if the page is in view. A page inside another page's screen always counts as in view: its
   * `componentId` isn't an open screen.
   */
  get isInView(): boolean {
    const { componentId } = this.getProps();
    return !isOpenScreen(componentId) || isInFront(componentId);
  }

  isTrustedPage(url: string): boolean {
    return isTrustedAddress(url);
  }

  /**
   * Returns the user agent with the app's name and version at the end. The insurer's sites recognise the app by this
   * ending, which includes the space.
   */
  getVimoUserAgent(): string {
    const { appName, version, buildNumber, userAgent } = this.getProps();
    const suffix = `${appName}/${version}.${buildNumber} `;
    return userAgent.endsWith(suffix) ? userAgent : `${userAgent} ${suffix}`;
  }
}
