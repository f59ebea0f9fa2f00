// A load covers the page until it's over. Pages report the end several times, or never, and some loads bring no page.
import { debounce } from "es-toolkit/function/debounce";
import { MAX_WAIT_MS } from "@/net/withRetries";
import type { NavigationType, WebViewEvent } from "@/platform/webView/WebView";
import { MAX_WEBVIEW_LOADING_IN_SECOND } from "../bridge/webViewBridge";
import type { ContainerState } from "./types";

/** A report soon after another one is about the same end. */
const SAME_END_MS = 500;

/** What hasn't begun to come by then was a file, or a reply without content. */
const MAX_SILENCE_MS = 10_000;

type LoadState = Pick<ContainerState, "loading" | "loadEndOnce" | "canGoBack">;

interface Screen {
  getState(): LoadState;
  setState(patch: Partial<LoadState>, done?: () => void): void;
  /** Another page is on its way. */
  onStart?(event: WebViewEvent): void;
  /** There is none. */
  onFail?(): void;
  /** Runs at each report of an end. */
  onReport?(): void;
  /** Runs once for each page, when it has been uncovered. */
  onEnd?(): void;
}

export class LoadWatch {
  /** The page that is there, and whether it has had its end. */
  private page?: "new" | "served";
  private isAwaited = false;
  /** What covers the page sends a form, or is where that has led. */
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

  /** What the web view tells of loads. */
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
    // The page before leads on. Its own end would uncover this one, which would then get none.
    this.endLater.cancel();
    if (navigationType === "backforward") return;
    this.isAwaited = true;
    this.isForm = navigationType === "formsubmit" || (this.isForm && !this.screen.getState().loadEndOnce);
    this.cover();
    // Uncovered, a form would be sent again, and what it buys paid twice.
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

  /** The new page takes the place of the one before. */
  private arrive(): void {
    if (!this.isAwaited) return;
    this.isAwaited = this.isForm = false;
    this.page = "new";
    clearTimeout(this.silence);
    // It has taken so long that the one before was uncovered.
    if (this.screen.getState().loadEndOnce) this.cover();
    // A picture that never comes keeps nobody from reading.
    this.endWithin(MAX_WAIT_MS);
  }

  private report(): void {
    this.endLater();
    this.screen.onReport?.();
  }

  /** Also when nothing has come: the page before is still there then, and has had its end. */
  end(): void {
    if (this.screen.getState().loadEndOnce) return;
    this.stop();
    const isServed = this.page === "served";
    if (this.page) this.page = "served";
    this.screen.setState({ loading: false, loadEndOnce: true }, () => isServed || this.screen.onEnd?.());
  }

  /** Nobody wants to know any more. */
  stop(): void {
    clearTimeout(this.longest);
    clearTimeout(this.silence);
    this.endLater.cancel();
  }
}
