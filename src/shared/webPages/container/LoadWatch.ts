// Shows the loading view while a page loads. Web views report the end of a load several times or never, and some loads
// bring no page.
import { debounce } from "es-toolkit/function/debounce";
import { MAX_WAIT_MS } from "@/net/withRetries";
import type { NavigationType, WebViewEvent } from "@/platform/webView/WebView";
import { MAX_WEBVIEW_LOADING_IN_SECOND } from "../bridge/webViewBridge";
import type { ContainerState } from "./types";

/**
 * Web views may report the end of a load several times. Reports that follow each other within this time count as one.
 */
const SAME_END_MS = 500;

/** If no page has begun to arrive by then, the response was a file or had no content. */
const MAX_SILENCE_MS = 10_000;

type LoadState = Pick<ContainerState, "loading" | "loadEndOnce" | "canGoBack">;

interface Screen {
  getState(): LoadState;
  setState(patch: Partial<LoadState>, done?: () => void): void;
  /** Another page begins to load. */
  onStart?(event: WebViewEvent): void;
  /** The load has failed, or the system has ended the page's process. */
  onFail?(): void;
  /** Runs at each report that a load has ended. */
  onReport?(): void;
  /** Runs once for each page, after the loading view has gone. */
  onEnd?(): void;
}

export class LoadWatch {
  /** "new" when a page has begun to arrive, "served" once its load has ended. Undefined before the first page. */
  private page?: "new" | "served";
  private isAwaited = false;
  /** True if the current load sends a form, or follows the redirect after it. */
  private isForm = false;
  private longest?: ReturnType<typeof setTimeout>;
  private silence?: ReturnType<typeof setTimeout>;
  private readonly endLater = debounce(() => this.end(), SAME_END_MS);

  constructor(private readonly screen: Screen) {}

  notice = ({ canGoBack }: Pick<WebViewEvent, "canGoBack">): void => {
    if (canGoBack !== this.screen.getState().canGoBack) this.screen.setState({ canGoBack });
  };

  private fail = (event: WebViewEvent): void => {
    this.notice(event);
    this.screen.setState({ loading: false });
    this.screen.onFail?.();
  };

  /** Event handlers for the web view. */
  readonly events = {
    onLoadStart: (event: WebViewEvent): void => {
      this.notice(event);
      this.screen.onStart?.(event);
      this.begin(event.navigationType);
    },
    onArrive: (): void => this.arrive(),
    onLoadProgress: this.notice,
    onLoad: this.notice,
    onLoadEnd: (event: WebViewEvent): void => {
      this.notice(event);
      this.report();
    },
    onError: this.fail,
    onHttpError: this.fail,
    onTerminated: this.fail,
    onDownload: (): void => this.end(),
  };

  begin(navigationType: NavigationType | undefined): void {
    // A pending end of the previous load would hide the loading view too early.
    this.endLater.cancel();
    if (navigationType === "backforward") return;
    this.isAwaited = true;
    this.isForm = navigationType === "formsubmit" || (this.isForm && !this.screen.getState().loadEndOnce);
    this.cover();
    // Doesn't end the load of a form early: if the form showed again, the customer could send it twice, and pay twice.
    if (this.page && !this.isForm) this.silence = setTimeout(() => this.end(), MAX_SILENCE_MS);
  }

  private cover(): void {
    this.stop();
    this.screen.setState({ loading: true, loadEndOnce: false });
    this.endWithin(MAX_WEBVIEW_LOADING_IN_SECOND * 1000);
  }

  private endWithin(ms: number): void {
    clearTimeout(this.longest);
    this.longest = setTimeout(() => this.report(), ms);
  }

  /** The new page replaces the previous one. */
  private arrive(): void {
    if (!this.isAwaited) return;
    this.isAwaited = this.isForm = false;
    this.page = "new";
    clearTimeout(this.silence);
    // If the load took so long that the previous page was shown again, the loading view must cover that page.
    if (this.screen.getState().loadEndOnce) this.cover();
    // The page shows after this time, even if a picture never loads.
    this.endWithin(MAX_WAIT_MS);
  }

  private report(): void {
    this.endLater();
    this.screen.onReport?.();
  }

  /**
   * Hides the loading view. If no new page has come, the previous one shows again, and `onEnd` doesn't run a second
   * time.
   */
  end(): void {
    if (this.screen.getState().loadEndOnce) return;
    this.stop();
    const isServed = this.page === "served";
    if (this.page) this.page = "served";
    this.screen.setState({ loading: false, loadEndOnce: true }, () => isServed || this.screen.onEnd?.());
  }

  stop(): void {
    clearTimeout(this.longest);
    clearTimeout(this.silence);
    this.endLater.cancel();
  }
}
