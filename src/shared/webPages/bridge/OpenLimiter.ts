// Limits what a web page may open. Pages keep running under other screens and in other tabs, where the customer can't
// see them.

/** Requests that only the page in view may make: they affect the phone, or parts of the app that every screen shows. */
const FOR_PAGE_IN_VIEW = new Set([
  "@VIMO_JS/HIDE_BOTTOM_TABS",
  "@VIMO_JS/SELECT_FILE",
  "@VIMO_JS/SET_CLIPBOARD",
  "@VIMO_JS/SHOW_BOTTOM_TABS",
  "@VIMO_JS/SHOW_SYSTEM_MESSAGE_OVERLAY",
]);

/** These open another screen, app or document over the page, or replace all screens. */
const OPENING = new Set([
  "@CUST/DEEPLINK",
  "@VIMO_JS/GO_TO",
  "@VIMO_JS/LOGIN_AND_GOTO",
  "@VIMO_JS/OPEN_EXTERNAL_BROWSER",
  "@VIMO_JS/DOWNLOAD_DOCUMENT",
  "@VIMO_JS/OPEN_FILE_BASE64",
  "@VIMO_JS/OPEN_FILE_URI",
  "@VIMO_JS/POLICY_FOUND",
  "@VIMO_JS/RESET_NAV",
]);

/** A page may open several things at once if they belong together, such as a tab and a page in it. */
const MAX_AT_ONCE = 5;
const PAUSE_MS = 1000;

/**
 * Refuses a page's requests to open something once there were `MAX_AT_ONCE` without a pause. A script in a loop would
 * bury the customer under screens.
 */
export class OpenLimiter {
  private count = 0;
  private last = 0;

  /**
   * Returns false if the page must not make this request now. Untrusted pages may open something only while they are in
   * view.
   */
  allows(action: string, { isInView, isTrusted }: { isInView: boolean; isTrusted: boolean }): boolean {
    if (FOR_PAGE_IN_VIEW.has(action)) return isInView;
    if (!OPENING.has(action)) return true;
    const now = performance.now();
    const isPaused = now - this.last > PAUSE_MS;
    // Only the first of several quick requests needs the page in view, since what it opens may cover the page.
    if (isPaused && !isInView && !isTrusted) return false;
    this.last = now;
    this.count = isPaused ? 1 : this.count + 1;
    return this.count <= MAX_AT_ONCE;
  }
}
