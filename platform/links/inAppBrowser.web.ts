// A new tab. It closes itself, if its page does so.

import { record } from "../simulator";
import { openUrl } from "./links";

export async function openInAppBrowser(url: string, closeAt?: string): Promise<void> {
  record("inAppBrowser", "openInAppBrowser", url, closeAt);
  await openUrl(url);
}
