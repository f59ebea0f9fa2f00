// Pages live on under other screens and in other tabs, where the customer no longer looks at them.

/** These are about the phone, or about what he sees of the app wherever he is. */
const FOR_PAGE_IN_VIEW = new Set([
  "@VIMO_JS/HIDE_BOTTOM_TABS",
  "@VIMO_JS/SELECT_FILE",
  "@VIMO_JS/SET_CLIPBOARD",
  "@VIMO_JS/SHOW_BOTTOM_TABS",
  "@VIMO_JS/SHOW_SYSTEM_MESSAGE_OVERLAY",
]);

/** What pages open lies over them: other screens, apps and documents. Or it takes the place of all screens. */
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

/** Some belong together, such as another tab and a page in it. */
const MAX_AT_ONCE = 5;
const PAUSE_MS = 1000;

/** A page that asks for more without a pause has lost control, and would bury the customer under screens. */
export class OpenLimiter {
  private count = 0;
  private last = 0;

  /** Of pages that aren't in view, only trusted ones may lead the customer on from where he is. */
  allows(action: string, { isInView, isTrusted }: { isInView: boolean; isTrusted: boolean }): boolean {
    if (FOR_PAGE_IN_VIEW.has(action)) return isInView;
    if (!OPENING.has(action)) return true;
    const now = performance.now();
    const isPaused = now - this.last > PAUSE_MS;
    // The rest of what it began in his view may still come.
    if (isPaused && !isInView && !isTrusted) return false;
    this.last = now;
    this.count = isPaused ? 1 : this.count + 1;
    return this.count <= MAX_AT_ONCE;
  }
}
