// A new tab. It closes itself, if its page does so.
import { openUrl } from "./links";
import { record } from "./simulator";

export async function openInAppBrowser(url: string, closeAt?: string): Promise<void> {
  record("inAppBrowser", "openInAppBrowser", url, closeAt);
  await openUrl(url);
}
