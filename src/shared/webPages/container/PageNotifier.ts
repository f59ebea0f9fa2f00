// What the app tells its page unasked: a new token, and messages that other features have for it.
import { logger } from "../log";
import type { ContainerProps } from "./types";

interface Host {
  readonly props: Readonly<ContainerProps>;
  /** `loadEndOnce`: the page is there, and listens. */
  readonly state: Readonly<{ loadEndOnce: boolean }>;
  readonly isInView: boolean;
  readonly webViewHelper: { reportedUrl: string; postTo(pageUrl: string, message: unknown): boolean };
  isVimoDomain(address: string): boolean;
  postMessage(message: unknown): boolean;
}

export class PageNotifier {
  /** A message came while this screen was there. */
  private isMessageDue = false;

  constructor(private readonly host: Host) {}

  propsChanged(before: Readonly<ContainerProps>, now: Readonly<ContainerProps>): void {
    // For a renewal it goes for a moment, and pages would take that for a sign-out.
    if (now.token && now.token !== before.token) this.postToken(now);
    if (now.sendingPostMessage === before.sendingPostMessage) return;
    this.isMessageDue = now.sendingPostMessage !== undefined && now.sendingPostMessage !== null;
    this.postQueued();
  }

  private postToken({ token, refreshToken, tokenExpireIn, tokenFetchTime, injectJs }: ContainerProps): void {
    const { reportedUrl } = this.host.webViewHelper;
    // A script that came with the link could pass it on.
    if (injectJs || !this.host.isVimoDomain(reportedUrl)) return;
    const payload = { refreshToken, token, expiresIn: tokenExpireIn, fetchTime: tokenFetchTime };
    this.host.webViewHelper.postTo(reportedUrl, JSON.stringify({ action: "@VIMO_JS/AUTH", payload }));
  }

  /** Pages in other tabs hear of the message, too. It's for the one in view, and waits until that has loaded. */
  postQueued(): void {
    if (!this.isMessageDue || !this.host.isInView || !this.host.state.loadEndOnce) return;
    const { sendingPostMessage: payload, onResetSendPostMessageToWebView } = this.host.props;
    logger.info(`Posting to the page: ${JSON.stringify(payload)}`);
    if (!this.host.postMessage({ action: "VIMO_WEBVIEW_POST_MSG", payload })) return;
    this.isMessageDue = false;
    onResetSendPostMessageToWebView();
  }
}
