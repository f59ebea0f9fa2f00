// What pages open lies over them: other screens, apps and documents. Or it takes the place of all screens.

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
const MOST_AT_ONCE = 5;
const PAUSE_MS = 1000;

/** A page that asks for more without a pause has lost control, and would bury the customer under screens. */
export class Openings {
  private count = 0;
  private last = 0;

  /** `isAway`: the customer is on another screen by now, and this page isn't trusted to lead him on from there. */
  allows(action: string, isAway: boolean): boolean {
    if (!OPENING.has(action)) return true;
    const now = performance.now();
    const isPaused = now - this.last > PAUSE_MS;
    // The rest of what it began in his view may still come.
    if (isPaused && isAway) return false;
    this.last = now;
    this.count = isPaused ? 1 : this.count + 1;
    return this.count <= MOST_AT_ONCE;
  }
}
