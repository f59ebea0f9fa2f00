// Browser: opens a new tab, which stays open until its page closes it.

import { record } from "../simulator";
import { openUrl } from "./links";

export async function openInAppBrowser(url: string, closeAt?: string): Promise<void> {
  record("inAppBrowser", "openInAppBrowser", url, closeAt);
  await openUrl(url);
}
