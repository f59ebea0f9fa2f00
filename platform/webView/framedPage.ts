// A page in the browser's web view, which is a frame. Loads pages into the frame, and turns what happens there into the
// events of `WebView`.
import { logForDevelopers } from "../developerTools";
import { os } from "../device/os";
import { isOffline } from "../http/network.web";
import { recordTouch } from "../input/TapBlocker";
import { isWebViewAddress } from "../links/linkRules";
import { onPhoneEvent, recordCall } from "../simulator";
import { onFile, saveFile } from "./frameFiles";
import type { LoadRequest, NavigationType, WebSource, WebViewEvent, WebViewHandle, WebViewProps } from "./WebView";

declare module "../simulator" {
  interface PhoneEvents {
    /** The system ends the processes of all web pages, as it does when other apps need the memory. */
    pagesEnded: object;
  }
}

/** The functions that the first script of each page calls. It finds them in `webView`, on the frame element. */
export interface FrameHost {
  userAgent?: string;
  shouldStart(url: string, navigationType: NavigationType, isMain: boolean): boolean;
  /** The page has begun to arrive. */
  arrived(): void;
  /** The page has changed its own history. */
  moved(): void;
  message(data: string, url: string): void;
  touched(): void;
  typed(): void;
}

export type WebViewFrame = HTMLIFrameElement & { webView?: FrameHost };

/** The sandbox's address for requests that a frame can't send itself, such as those with headers. */
const RELAY = "/phone/frame";

const needsRelay = ({ method = "GET", headers = {}, body }: WebSource) =>
  method !== "GET" || Boolean(body) || Object.keys(headers).length > 0;

function addressOf(uri: string): URL | null {
  try {
    return new URL(uri, window.location.href);
  } catch {
    return null;
  }
}

export class FramedPage implements FrameHost, WebViewHandle {
  props!: WebViewProps;
  private frame: WebViewFrame | null = null;
  private url = "";
  private navigationType: NavigationType = "other";
  private loading = false;
  private isFailed = false;
  private isGone = false;
  private hasForm = false;
  private endWait = () => {};
  /** An address that the app opens itself. `onShouldStart` has already allowed it, so it isn't asked again. */
  private allowedUrl = "";
  /** The document that was shown when the load began. */
  private oldDocument: Document | null = null;
  /** True if there is an earlier page. Used for pages whose history can't be read. */
  private hasEarlierPage = false;

  constructor(private readonly showFailure: (isFailed: boolean) => void) {}

  get userAgent() {
    return this.props.userAgent;
  }

  attach = (frame: WebViewFrame | null) => {
    this.frame = frame;
    if (!frame) return;
    frame.webView = this;
    frame.addEventListener("load", this.loaded);
    const endListening = onPhoneEvent("pagesEnded", this.end);
    return () => {
      frame.removeEventListener("load", this.loaded);
      endListening();
      this.endWait();
      this.frame = null;
    };
  };

  // ---- loads ----

  open(source: WebSource, navigationType: NavigationType = "other"): void {
    const target = addressOf(source.uri);
    if (!this.frame || !target) return;
    this.allowedUrl = "";
    const isForeign = target.origin !== window.location.origin;
    const isRelayed = needsRelay(source) && !isForeign;
    if (!isRelayed && this.isPlaceInPage(target)) {
      this.frame.src = target.href;
      return;
    }
    if (!this.shouldStart(target.href, navigationType, true)) return;
    this.allowedUrl = isRelayed ? new URL(RELAY, window.location.href).href : target.href;
    if (isRelayed) this.post({ ...source, uri: target.href });
    else this.frame.src = target.href;
  }

  /** Returns true for another place in the same page. Nothing is loaded for it. */
  private isPlaceInPage({ hash, href }: URL): boolean {
    return hash !== "" && !this.isFailed && this.document?.URL.split("#")[0] === href.split("#")[0];
  }

  private post({ uri: url, method, headers, body }: WebSource): void {
    if (!this.frame) return;
    // The page may have renamed its window. The form finds the frame by its name.
    const page = this.document?.defaultView;
    if (page) page.name = this.frame.name;
    const form = document.createElement("form");
    Object.assign(form, { action: RELAY, method: "POST", target: this.frame.name, hidden: true });
    const field = document.createElement("input");
    Object.assign(field, { name: "request", value: JSON.stringify({ url, method, headers, body }) });
    form.append(field);
    document.body.append(form);
    form.submit();
    form.remove();
  }

  shouldStart(url: string, navigationType: NavigationType, isMain: boolean): boolean {
    if (isMain && url === this.allowedUrl) return true;
    // Android only asks about the page itself. iOS also asks about links that are pressed in frames, but loads
    // everything else there that a page can show.
    if (!isMain && (os() === "android" || navigationType !== "click")) return isWebViewAddress(url);
    const request: LoadRequest = { url, title: this.document?.title, navigationType, canGoBack: this.canGoBack };
    const mayStart = this.props.onShouldStart?.(request) ?? true;
    return mayStart && (!isMain || this.started(url, navigationType));
  }

  private started(url: string, navigationType: NavigationType): boolean {
    this.hasEarlierPage ||= this.document !== null && this.url !== "";
    this.url = url;
    this.navigationType = navigationType;
    this.loading = true;
    this.isGone = false;
    if (navigationType !== "reload") this.hasForm = navigationType === "formsubmit" || this.isPosted(url);
    this.waitForFile();
    this.oldDocument = this.document;
    this.setFailed(false);
    this.props.onLoadStart?.(this.event);
    this.props.onNavigationState?.(this.event);
    if (this.hasConnection(url)) return true;
    this.failed();
    return false;
  }

  private isPosted(url: string): boolean {
    const { uri, method = "GET" } = this.props.source;
    return method !== "GET" && url === addressOf(uri)?.href;
  }

  /** A load may return a file instead of a page. Android saves it itself, and iOS passes it to the app. */
  private waitForFile(): void {
    this.endWait();
    this.endWait = onFile((url) => {
      this.endWait();
      this.loading = false;
      if (os() === "android") saveFile(url);
      else this.props.onDownload?.(url);
    });
  }

  private hasConnection(url: string): boolean {
    try {
      recordCall("webView", "load", url);
      return !isOffline();
    } catch {
      return false;
    }
  }

  private loaded = () => {
    if (this.isGone) return this.props.onTerminated?.(this.event);
    const { document } = this;
    const isEmptyFrame = this.url === "";
    // The old page's last picture may arrive after the next load has begun. The event is about the old page then.
    const isLeaving = this.loading && document !== null && document === this.oldDocument;
    if (isEmptyFrame || isLeaving) return;
    this.allowedUrl = "";
    this.endWait();
    // If a page of our own origin can't be read, it's the browser's own error page.
    if (!document && new URL(this.url).origin === window.location.origin) return this.failed();
    if (!document)
      logForDevelopers(`Browsers can't report events of this page, as phones do: ${this.url.split("?")[0]}`);

    // Going back from an error page starts no load that a page could report. So the error is hidden here.
    this.setFailed(false);
    this.hasForm &&= this.loading;
    if (document) this.url = document.location.href;
    if (document?.title && this.frame) this.frame.title = document.title;
    this.applyScrolling(this.props.scrollEnabled ?? true);
    this.loading = false;
    const { status } = this;
    if (status >= 400) this.props.onHttpError?.({ ...this.event, status });
    this.props.onLoadProgress?.(this.event);
    this.props.onArrive?.();
    this.props.onLoad?.(this.event);
    this.props.onLoadEnd?.(this.event);
    this.props.onNavigationState?.(this.event);
  };

  private setFailed(isFailed: boolean): void {
    this.isFailed = isFailed;
    this.showFailure(isFailed);
  }

  private failed(): void {
    this.loading = false;
    this.endWait();
    this.setFailed(true);
    this.props.onError?.(this.event);
    this.props.onLoadEnd?.(this.event);
  }

  /** Simulates the end of the page's process. Only the address is left. */
  private end = (): void => {
    if (!this.frame || !this.url || this.isGone) return;
    this.hasEarlierPage = this.canGoBack;
    this.isGone = true;
    this.loading = false;
    this.allowedUrl = "about:blank";
    this.frame.contentWindow?.location.replace("about:blank");
  };

  // ---- reports from the page ----

  arrived(): void {
    this.endWait();
    this.props.onArrive?.();
  }

  moved(): void {
    this.url = this.document?.location.href ?? this.url;
    this.navigationType = "other";
    this.props.onNavigationState?.(this.event);
  }

  message(data: string, url: string): void {
    const sender = os() === "android" ? new URL(url).origin : url;
    // In a later turn, as on phones. Otherwise an error in the app's handler could break the page's script.
    setTimeout(() => {
      if (this.frame) this.props.onMessage?.({ data, url: sender, canGoBack: this.canGoBack });
    });
  }

  touched(): void {
    recordTouch();
    this.props.onTouch?.();
  }

  typed(): void {
    this.props.onTyping?.();
  }

  // ---- commands for the page ----

  run(script: string): void {
    recordCall("webView", "run", script);
    const page = this.url ? this.document : null;
    // Between two pages, the frame may show one of the browser's own.
    if (!page?.defaultView || !("ReactNativeWebView" in page.defaultView)) throw new Error("There is no page.");
    // The script gets its own element, so that its errors stay in the page.
    const element = page.createElement("script");
    element.text = script;
    (page.documentElement ?? page).append(element);
    element.remove();
  }

  reload(): void {
    const { source } = this.props;
    const isSource = this.url === addressOf(source.uri)?.href;
    // After a failure, the frame may still show the previous page.
    const canReload = this.document && !this.isFailed && !this.isGone && !(isSource && needsRelay(source));
    if (canReload) this.document?.location.reload();
    else this.open(isSource ? source : { uri: this.url }, "reload");
  }

  isFromForm(): boolean {
    return this.hasForm;
  }

  /** Always false, as on Android: the previous page has gone. */
  hasUnsentForm(): boolean {
    return false;
  }

  hideError(): boolean {
    return false;
  }

  /** Does nothing without an earlier page, as on phones. In the browser, the step back would leave the app. */
  goBack(): void {
    if (!this.canGoBack) return;
    const { history } = this.document?.defaultView ?? window;
    history.back();
  }

  stop(): void {
    this.document?.defaultView?.stop();
    this.loading = false;
  }

  applyScrolling(isEnabled: boolean): void {
    const root = this.document?.documentElement;
    if (root) root.style.overflow = isEnabled ? "" : "hidden";
  }

  // ---- the page as far as it can be read ----

  /** Null for pages of other origins. */
  private get document(): Document | null {
    return this.frame?.contentDocument ?? null;
  }

  private get canGoBack(): boolean {
    const page = this.isGone ? null : this.document?.defaultView;
    return page ? (page.navigation?.canGoBack ?? false) : this.hasEarlierPage;
  }

  private get status(): number {
    const [entry] = this.document?.defaultView?.performance.getEntriesByType("navigation") ?? [];
    return (entry as PerformanceNavigationTiming | undefined)?.responseStatus ?? 0;
  }

  private get event(): WebViewEvent {
    const { url, canGoBack, navigationType, loading } = this;
    return { url, canGoBack, navigationType, loading };
  }
}
