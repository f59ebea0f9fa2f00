// A load covers the page until it's over. Pages report the end several times, or never.
import { debounce } from "es-toolkit/function/debounce";
import type { NavigationType } from "@/platform/WebView";
import { MAX_WEBVIEW_LOADING_IN_SECOND } from "../bridge/webViewBridge";
import type { ContainerState } from "./types";

/** A report soon after another one is about the same end. */
const SAME_END_MS = 500;

type LoadState = Pick<ContainerState, "loading" | "loadEndOnce">;

interface Screen {
  getState(): LoadState;
  setState(patch: LoadState, done?: () => void): void;
  /** Runs at each report. */
  onReport(): void;
  /** Runs once for each load, when the page has been uncovered. */
  onEnd(): void;
}

export class LoadWatch {
  private timer?: ReturnType<typeof setTimeout>;
  private readonly endLater = debounce(() => this.end(), SAME_END_MS);

  constructor(private readonly screen: Screen) {}

  begin(navigationType: NavigationType | undefined): void {
    if (navigationType === "backforward") return;
    this.screen.setState({ loading: true, loadEndOnce: false });
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.report(), MAX_WEBVIEW_LOADING_IN_SECOND * 1000);
  }

  report(): void {
    this.endLater();
    this.screen.onReport();
  }

  private end(): void {
    if (this.screen.getState().loadEndOnce) return;
    this.stop();
    this.screen.setState({ loading: false, loadEndOnce: true }, () => this.screen.onEnd());
  }

  /** Nobody wants to know any more. */
  stop(): void {
    clearTimeout(this.timer);
    this.endLater.cancel();
  }
}
