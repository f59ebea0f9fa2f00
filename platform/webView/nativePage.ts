// A page in the web view of phones. Turns the package's events into those of `WebView`.
import { Platform } from "react-native";
import type NativeWebView from "react-native-webview";
import type {
  ShouldStartLoadRequest,
  WebViewMessage,
  WebViewNativeEvent,
  WebViewNativeProgressEvent,
  WebViewNavigation,
} from "react-native-webview/lib/WebViewTypes";
import { isWebViewAddress, toHttps } from "../links/linkRules";
import { readFileScript, readReport } from "./pageReports";
import type { NavigationType, WebViewEvent, WebViewHandle, WebViewProps } from "./WebView";

type NativeEvent = WebViewNativeEvent & Partial<WebViewNavigation>;

const isAndroid = Platform.OS === "android";

/** iOS reports this progress before any data has arrived. */
const FIRST_PROGRESS = 0.1;

/** The end of a load follows the last progress within this time, if it follows at all. */
const MAX_END_DELAY_MS = 1000;

/** The same limit as browsers have for redirects. */
const MAX_DETOURS = 20;

const kindOf = (type: WebViewNavigation["navigationType"] | undefined): NavigationType =>
  type === "formresubmit" ? "formsubmit" : (type ?? "other");

export function eventOf({ url, title, canGoBack, loading, navigationType }: NativeEvent): WebViewEvent {
  return { url, title, canGoBack, loading, navigationType: navigationType && kindOf(navigationType) };
}

interface ViewControls {
  /** Creates a new view. It loads `url` or, by default, the screen's source. */
  renew(url?: string): void;
  allowDevices(isAllowed: boolean): void;
  showError(isShown: boolean): void;
}

export class NativePage implements WebViewHandle {
  props!: WebViewProps;
  view: NativeWebView | null = null;
  /** The address of the page, or of the next one as soon as its load begins. */
  private url = "";
  private canGoBack = false;
  /** True from the beginning of a load to its end. */
  private isLoading = false;
  private stopped?: ReturnType<typeof setTimeout>;
  /** True while the next page is arriving, and isn't complete yet. */
  private isArriving = false;
  private isGone = false;
  private hasPage = false;
  private isPageFromForm = false;
  /** iOS: the page whose link or form has failed. It's still there below the error, with all that was typed in it. */
  private covered?: WebViewEvent;
  /**
   * iOS: the address of the link that has failed. Undefined for forms, and if the page itself couldn't be loaded again.
   */
  private failedLink?: string;
  /** True if the page has sent a form, and there is no response yet. */
  private isFormSent = false;
  /** Android: true if a form or a link leads to another page, and nothing has arrived from there yet. */
  private isLeaving = false;
  /** True if the current load, or the last one, sends a form. */
  private hasForm = false;
  /**
   * Counts how often `toHttps` has replaced an address since the last page. Some sites redirect back to "http:" every
   * time.
   */
  private detours = 0;

  constructor(private readonly frame: ViewControls) {}

  attach = (view: NativeWebView | null): void => {
    this.view = view;
  };

  // ---- commands for the page ----

  private get page(): NativeWebView {
    if (!this.view) throw new Error("There is no page.");
    return this.view;
  }

  run(script: string): void {
    this.page.injectJavaScript(script);
  }

  reload(): void {
    if (isAndroid) this.reloadOnAndroid();
    else if (this.hasUnsentForm()) this.hideError();
    else if (this.failedLink) this.run(`location.href = ${JSON.stringify(this.failedLink)}; true;`);
    else this.view?.reload();
  }

  /**
   * Android doesn't send a form again. So after a form, this goes back to the page with the form. If that page has
   * gone, too, the screen's source is loaded again.
   */
  private reloadOnAndroid(): void {
    if (this.isGone) this.frame.renew(this.hasForm ? undefined : this.url);
    else if (!this.hasForm) this.view?.reload();
    else if (this.canGoBack) this.view?.goBack();
    else this.frame.renew();
  }

  goBack(): void {
    this.view?.goBack();
  }

  stop(): void {
    this.view?.stopLoading();
  }

  isFromForm(): boolean {
    return this.hasForm;
  }

  hasUnsentForm(): boolean {
    return this.covered !== undefined && this.hasForm;
  }

  hideError(): boolean {
    const page = this.forgetFailure();
    if (!page) return false;
    this.url = page.url;
    this.frame.showError(false);
    // iOS reports a step back like this.
    const event: WebViewEvent = { ...page, navigationType: "backforward" };
    this.props.onLoadStart?.(event);
    this.props.onNavigationState?.(event);
    return true;
  }

  /** Returns the page below the error, if there is one. */
  private forgetFailure(): WebViewEvent | undefined {
    const page = this.covered;
    if (page) this.hasForm = this.isPageFromForm;
    this.covered = undefined;
    this.failedLink = undefined;
    return page;
  }

  // ---- loads ----

  /** iOS: frames load web addresses without asking the screen, unless the customer has pressed a link in one. */
  shouldStart = ({ url, title, canGoBack, navigationType, isTopFrame }: ShouldStartLoadRequest): boolean => {
    if (!isAndroid && isTopFrame === false && navigationType !== "click") return isWebViewAddress(url);
    const safeUrl = toHttps(url);
    // A form keeps its "http:" address, because its data would get lost otherwise. A redirect after the form has no
    // data to lose.
    const isForm = navigationType === "formsubmit" && !this.isLoading;
    if (isTopFrame !== false && safeUrl !== url && !isForm && this.detours < MAX_DETOURS) {
      this.detours += 1;
      this.run(`location.href = ${JSON.stringify(safeUrl)}; true;`);
      return false;
    }
    const request = { url, title, canGoBack, navigationType: kindOf(navigationType) };
    const mayStart = this.props.onShouldStart?.(request) ?? true;
    if (mayStart) this.leaveFor(url);
    // The form or link ends at an address that isn't loaded, such as one of the app's own. So the page stays.
    else if (this.isLeaving && this.hasPage) this.stay();
    return mayStart;
  };

  /** Called when a load may start. On Android, it doesn't send a form, because Android doesn't ask about forms. */
  private leaveFor(url: string): void {
    this.isFormSent = false;
    this.isLeaving = isAndroid;
    if (!this.props.mayUseDevices?.(url)) this.frame.allowDevices(false);
  }

  private isPosted(url: string): boolean {
    const { uri, method = "GET" } = this.props.source;
    return method !== "GET" && url === uri;
  }

  private readEvent(native: NativeEvent): WebViewEvent {
    const event = eventOf(native);
    this.canGoBack = event.canGoBack;
    return event;
  }

  /** Returns true for another place in the same page. iOS asks about these, too, but loads nothing. */
  private isPlaceInPage({ url, navigationType }: WebViewEvent): boolean {
    const [page, place] = url.split("#");
    const isSent = navigationType === "formsubmit" || navigationType === "reload";
    return this.hasPage && place !== undefined && !isSent && page === this.url.split("#")[0];
  }

  // When a page changes its own history, Android reports the start of a load and iOS the end of one, although nothing
  // loads. These reports are ignored, apart from the address: `onNavigationState` is called for the change.
  started = (native: NativeEvent): void => {
    const event = this.readEvent(native);
    const { url, navigationType, loading } = event;
    const isLoad = isAndroid ? loading || this.isArriving : !this.isPlaceInPage(event);
    this.url = url;
    if (!isLoad) return;
    clearTimeout(this.stopped);
    this.isLoading = true;
    this.isGone = false;
    this.forgetFailure();
    if (navigationType !== "reload") {
      this.hasForm = this.isFormSent || navigationType === "formsubmit" || this.isPosted(url);
    }
    this.isFormSent = this.isLeaving = false;
    this.frame.allowDevices(this.props.mayUseDevices?.(url) ?? false);
    this.props.onLoadStart?.(event);
    // Android reports the start of a load only when the new page is there.
    if (isAndroid) this.arrive();
  };

  /** Called as soon as a new page begins to arrive. Some pictures may never load, and customers use the page anyway. */
  private arrive(): void {
    this.hasPage = true;
    this.detours = 0;
    this.isPageFromForm = this.hasForm;
    this.props.onArrive?.();
  }

  progressed = (native: WebViewNativeProgressEvent): void => {
    const { progress } = native;
    const event = this.readEvent(native);
    this.isArriving = progress < 1;
    this.props.onLoadProgress?.(event);
    if (isAndroid || !this.isLoading) return;
    if (progress > FIRST_PROGRESS && this.isArriving) this.arrive();
    // iOS doesn't report when a response breaks off or is empty. But the progress ends then, too.
    if (this.isArriving) return;
    this.props.onLoadEnd?.(event);
    clearTimeout(this.stopped);
    this.stopped = setTimeout(() => {
      this.isLoading = false;
    }, MAX_END_DELAY_MS);
  };

  private isEnd({ loading }: NativeEvent): boolean {
    return isAndroid || (this.isLoading && !loading);
  }

  loaded = (native: NativeEvent): void => {
    // Android also reports the end of an "http:" address that was replaced. No page has come from there.
    if (toHttps(native.url) !== native.url) return;
    this.url = native.url;
    if (!this.isEnd(native)) return;
    if (isAndroid && this.props.scrollEnabled === false) this.view?.injectJavaScript(scrollScript(false));
    this.arrive();
    this.props.onLoad?.(this.readEvent(native));
  };

  /** Called after `loaded` and after `failed`. */
  ended = (native: NativeEvent): void => {
    if (!this.isEnd(native)) return;
    this.isLoading = false;
    this.props.onLoadEnd?.(this.readEvent(native));
  };

  failed = (native: NativeEvent): void => {
    this.detours = 0;
    this.hasForm ||= this.isFormSent;
    const event = this.readEvent(native);
    if (!isAndroid && this.hasPage) {
      this.covered = event;
      // If the page itself has failed, `reload` is enough.
      if (!this.hasForm && this.url !== event.url) this.failedLink = this.url;
    }
    this.frame.showError(true);
    this.props.onError?.(event);
  };

  terminated = (native?: NativeEvent): void => {
    this.isGone = true;
    this.hasPage = false;
    this.forgetFailure();
    this.props.onTerminated?.(native ? eventOf(native) : { url: this.url, canGoBack: false });
  };

  /** Ends a load that has returned no page, because Android doesn't report its end. */
  private stay(): void {
    this.isLeaving = false;
    if (this.hasPage) this.props.onLoadEnd?.({ url: this.url, canGoBack: this.canGoBack });
    else this.props.onDownload?.();
  }

  /** Called when a link has returned a file instead of a page. */
  fileReceived = (url: string): void => {
    if (/^(blob|data):/i.test(url)) this.run(readFileScript(url));
    else this.props.onDownload?.(url);
  };

  // ---- messages from the page ----

  messageReceived = ({ data, url, canGoBack }: WebViewMessage): void => {
    const report = readReport(data);
    if (report === "form") {
      this.isFormSent = true;
      this.isLeaving = isAndroid;
      if (isAndroid) this.props.onFormSent?.();
    }
    if (report === "typing") this.props.onTyping?.();
    if (report === "saved") this.stay();
    if (report?.startsWith("file ")) this.props.onDownload?.(report.slice("file ".length));
    if (report === undefined) this.props.onMessage?.({ data, url, canGoBack });
  };
}

/** Android has no setting for this, so a script switches the page's scrolling on and off. */
export const scrollScript = (enabled: boolean): string =>
  `document.documentElement.style.overflow = ${enabled ? '""' : '"hidden"'}; true;`;
