// One page of the phones' web view: turns what the package tells into the events of `WebView`.
import { Platform } from "react-native";
import type NativeWebView from "react-native-webview";
import type {
  ShouldStartLoadRequest,
  WebViewMessage,
  WebViewNativeEvent,
  WebViewNativeProgressEvent,
  WebViewNavigation,
} from "react-native-webview/lib/WebViewTypes";
import { isForPage, toHttps } from "../links/linkRules";
import { readFileScript, readReport } from "./pageReports";
import type { NavigationType, WebViewEvent, WebViewHandle, WebViewProps } from "./WebView";

type NativeEvent = WebViewNativeEvent & Partial<WebViewNavigation>;

const isAndroid = Platform.OS === "android";

/** As iPhones report it before anything has come. */
const FIRST_PROGRESS = 0.1;

/** In which the end of a page follows, if there is one. */
const ITS_END_MS = 1000;

/** As browsers follow redirects. */
const MAX_DETOURS = 20;

const kindOf = (type: WebViewNavigation["navigationType"] | undefined): NavigationType =>
  type === "formresubmit" ? "formsubmit" : (type ?? "other");

export function eventOf({ url, title, canGoBack, loading, navigationType }: NativeEvent): WebViewEvent {
  return { url, title, canGoBack, loading, navigationType: navigationType && kindOf(navigationType) };
}

interface View {
  /** Makes a new one, at the address or at the first one. */
  renew(url?: string): void;
  allowDevices(isAllowed: boolean): void;
  showError(isShown: boolean): void;
}

export class NativePage implements WebViewHandle {
  props!: WebViewProps;
  view: NativeWebView | null = null;
  /** Where the page is, or where the next one comes from. */
  private url = "";
  private canGoBack = false;
  /** A load has begun, and hasn't ended. */
  private isLoading = false;
  private stopped?: ReturnType<typeof setTimeout>;
  /** Of the page that is on its way something has come. */
  private isArriving = false;
  private isGone = false;
  private hasPage = false;
  private isPageFromForm = false;
  /** The page from which an iPhone couldn't go on. It's still there, with all that is written in it, below the error. */
  private covered?: WebViewEvent;
  /** What has led to the error, unless it was a form. */
  private failedLink?: string;
  /** A page has sent a form, and no answer is there yet. */
  private isFormSent = false;
  /** On Android: a form or a link leads out of the page, and nothing has come from there yet. */
  private isLeaving = false;
  /** The load that is on its way, or was the last one, sends a form. */
  private hasForm = false;
  /** Safe addresses that have taken an unsafe one's place since the last page. Some sites always lead back. */
  private detours = 0;

  constructor(private readonly frame: View) {}

  attach = (view: NativeWebView | null): void => {
    this.view = view;
  };

  // ---- what the screen asks of the page ----

  private get page(): NativeWebView {
    if (!this.view) throw new Error("There is no page.");
    return this.view;
  }

  run(script: string): void {
    this.page.injectJavaScript(script);
  }

  reload(): void {
    if (isAndroid) this.reloadOnAndroid();
    else if (this.hasUnsentForm()) this.uncover();
    else if (this.failedLink) this.run(`location.href = ${JSON.stringify(this.failedLink)}; true;`);
    else this.view?.reload();
  }

  /** Android sends no form again. The page before comes back, with the form. */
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

  uncover(): boolean {
    const page = this.forgetFailure();
    if (!page) return false;
    this.url = page.url;
    this.frame.showError(false);
    // So an iPhone tells of a step back.
    const event: WebViewEvent = { ...page, navigationType: "backforward" };
    this.props.onLoadStart?.(event);
    this.props.onNavigationState?.(event);
    return true;
  }

  /** Gives the page below the error, if there is one. */
  private forgetFailure(): WebViewEvent | undefined {
    const page = this.covered;
    if (page) this.hasForm = this.isPageFromForm;
    this.covered = undefined;
    this.failedLink = undefined;
    return page;
  }

  // ---- loads ----

  /** Frames are the page's own matter, until somebody presses a link in one. */
  shouldStart = ({ url, title, canGoBack, navigationType, isTopFrame }: ShouldStartLoadRequest): boolean => {
    if (!isAndroid && isTopFrame === false && navigationType !== "click") return isForPage(url);
    const safeUrl = toHttps(url);
    // What is written there would get lost on a detour. Where a form has led is only an address.
    const isForm = navigationType === "formsubmit" && !this.isLoading;
    if (isTopFrame !== false && safeUrl !== url && !isForm && this.detours < MAX_DETOURS) {
      this.detours += 1;
      this.run(`location.href = ${JSON.stringify(safeUrl)}; true;`);
      return false;
    }
    const request = { url, title, canGoBack, navigationType: kindOf(navigationType) };
    const mayStart = this.props.onShouldStart?.(request) ?? true;
    if (mayStart) this.leaveFor(url);
    // From there it has led out of the page.
    else if (this.isLeaving && this.hasPage) this.stay();
    return mayStart;
  };

  /** Android asks about all but forms. */
  private leaveFor(url: string): void {
    this.isFormSent = false;
    this.isLeaving = isAndroid;
    if (!this.props.mayUseDevices?.(url)) this.frame.allowDevices(false);
  }

  private isPosted(url: string): boolean {
    const { uri, method = "GET" } = this.props.source;
    return method !== "GET" && url === uri;
  }

  private notice(native: NativeEvent): WebViewEvent {
    const event = eventOf(native);
    this.canGoBack = event.canGoBack;
    return event;
  }

  /** An iPhone asks about these, too. Nothing is loaded for them. */
  private isPlaceInPage({ url, navigationType }: WebViewEvent): boolean {
    const [page, place] = url.split("#");
    const isSent = navigationType === "formsubmit" || navigationType === "reload";
    return this.hasPage && place !== undefined && !isSent && page === this.url.split("#")[0];
  }

  // A page that changes its own history "starts a load" on Android and "ends" one on iOS, though nothing is on its way.
  // `onNavigationState` hears of it anyway.
  started = (native: NativeEvent): void => {
    const event = this.notice(native);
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
    // Android tells of a load when its page is there.
    if (isAndroid) this.arrive();
  };

  /** The page may lack some of its pictures for ever, and people write in it all the same. */
  private arrive(): void {
    this.hasPage = true;
    this.detours = 0;
    this.isPageFromForm = this.hasForm;
    this.props.onArrive?.();
  }

  progressed = (native: WebViewNativeProgressEvent): void => {
    const { progress } = native;
    const event = this.notice(native);
    this.isArriving = progress < 1;
    this.props.onLoadProgress?.(event);
    if (isAndroid || !this.isLoading) return;
    if (progress > FIRST_PROGRESS && this.isArriving) this.arrive();
    // An iPhone doesn't tell when a reply breaks off, or brings nothing. But it stops counting.
    if (this.isArriving) return;
    this.props.onLoadEnd?.(event);
    clearTimeout(this.stopped);
    this.stopped = setTimeout(() => {
      this.isLoading = false;
    }, ITS_END_MS);
  };

  private isEnd({ loading }: NativeEvent): boolean {
    return isAndroid || (this.isLoading && !loading);
  }

  loaded = (native: NativeEvent): void => {
    // Android also reports the end of a redirect that took a detour. No page has come from there.
    if (toHttps(native.url) !== native.url) return;
    this.url = native.url;
    if (!this.isEnd(native)) return;
    if (isAndroid && this.props.scrollEnabled === false) this.view?.injectJavaScript(scrollScript(false));
    this.arrive();
    this.props.onLoad?.(this.notice(native));
  };

  /** Follows `loaded` and `failed`. */
  ended = (native: NativeEvent): void => {
    if (!this.isEnd(native)) return;
    this.isLoading = false;
    this.props.onLoadEnd?.(this.notice(native));
  };

  failed = (native: NativeEvent): void => {
    this.detours = 0;
    this.hasForm ||= this.isFormSent;
    const event = this.notice(native);
    if (!isAndroid && this.hasPage) {
      this.covered = event;
      // The same page can be had by loading it again.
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

  /** Android doesn't tell of the end of a load that brings no page. */
  private stay(): void {
    this.isLeaving = false;
    if (this.hasPage) this.props.onLoadEnd?.({ url: this.url, canGoBack: this.canGoBack });
    else this.props.onDownload?.();
  }

  /** A link has brought a file in place of a page. */
  brought = (url: string): void => {
    if (/^(blob|data):/i.test(url)) this.run(readFileScript(url));
    else this.props.onDownload?.(url);
  };

  // ---- what the page says ----

  heard = ({ data, url, canGoBack }: WebViewMessage): void => {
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

/** Only iOS can switch a page's scrolling off itself. */
export const scrollScript = (enabled: boolean): string =>
  `document.documentElement.style.overflow = ${enabled ? '""' : '"hidden"'}; true;`;
