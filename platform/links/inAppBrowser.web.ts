// Browser: opens a new tab and resolves at once. `closeAt` has no effect: the tab stays open until the customer or its
// page closes it.

import { recordCall } from "../simulator";
import { openUrl } from "./links";

export async function openInAppBrowser(url: string, closeAt?: string): Promise<void> {
  recordCall("inAppBrowser", "openInAppBrowser", url, closeAt);
  await openUrl(url);
}
