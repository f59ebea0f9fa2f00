// Pages report the end of a load several times, or never.
import { debounce } from "es-toolkit/function/debounce";
import { MAX_WEBVIEW_LOADING_IN_SECOND } from "../bridge/webViewBridge";

/** A report soon after another one is about the same end. */
const SAME_END_MS = 500;

export class LoadWatch {
  private timer?: ReturnType<typeof setTimeout>;
  private readonly tellLater: { (): void; cancel(): void };

  constructor(
    onEnd: () => void,
    private readonly onEachReport: () => void,
  ) {
    this.tellLater = debounce(onEnd, SAME_END_MS);
  }

  begin(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.report(), MAX_WEBVIEW_LOADING_IN_SECOND * 1000);
  }

  report(): void {
    this.tellLater();
    this.onEachReport();
  }

  /** The load is over, or nobody wants to know any more. */
  stop(): void {
    clearTimeout(this.timer);
    this.tellLater.cancel();
  }
}
