// Messages that the app sends to its page without a request: new tokens, and messages from other features.
import { logger } from "../log";
import type { ContainerProps } from "./types";

interface Host {
  readonly props: Readonly<ContainerProps>;
  /** `loadEndOnce`: the page has loaded, and can receive messages. */
  readonly state: Readonly<{ loadEndOnce: boolean }>;
  readonly isInView: boolean;
  readonly webViewHelper: { reportedUrl: string; postTo(pageUrl: string, message: unknown): boolean };
  isVimoDomain(address: string): boolean;
  postMessage(message: unknown): boolean;
}

export class PageNotifier {
  /** True if a message waits for this page. Only messages that came after the screen opened count. */
  private isMessageDue = false;

  constructor(private readonly host: Host) {}

  propsChanged(before: Readonly<ContainerProps>, now: Readonly<ContainerProps>): void {
    // The token is empty for a moment during a renewal. Pages would take that for a sign-out.
    if (now.token && now.token !== before.token) this.postToken(now);
    if (now.sendingPostMessage === before.sendingPostMessage) return;
    this.isMessageDue = now.sendingPostMessage !== undefined && now.sendingPostMessage !== null;
    this.postQueued();
  }

  private postToken({ token, refreshToken, tokenExpireIn, tokenFetchTime, injectJs }: ContainerProps): void {
    const { reportedUrl } = this.host.webViewHelper;
    // A script from the link could send the token elsewhere.
    if (injectJs || !this.host.isVimoDomain(reportedUrl)) return;
    const payload = { refreshToken, token, expiresIn: tokenExpireIn, fetchTime: tokenFetchTime };
    this.host.webViewHelper.postTo(reportedUrl, JSON.stringify({ action: "@VIMO_JS/AUTH", payload }));
  }

  /**
   * Sends the message once the page is in view and has loaded. Screens in other tabs get the same props, but the
   * message isn't for their pages.
   */
  postQueued(): void {
    if (!this.isMessageDue || !this.host.isInView || !this.host.state.loadEndOnce) return;
    const { sendingPostMessage: payload, onResetSendPostMessageToWebView } = this.host.props;
    logger.info(`Posting to the page: ${JSON.stringify(payload)}`);
    if (!this.host.postMessage({ action: "VIMO_WEBVIEW_POST_MSG", payload })) return;
    this.isMessageDue = false;
    onResetSendPostMessageToWebView();
  }
}
