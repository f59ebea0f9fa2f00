// Opens the phone's browser in a sheet over the app. Some sign-in pages don't allow web views.
import { openAuthSessionAsync } from "expo-web-browser";
import { markHandled } from "../markHandled";

/**
 * Resolves when the sheet has closed: either the customer closed it, or it reached an address that begins with
 * `closeAt`.
 */
export const openInAppBrowser = (url: string, closeAt?: string): Promise<void> =>
  markHandled(
    openAuthSessionAsync(url, closeAt, {
      showTitle: false,
      enableDefaultShareMenuItem: false,
      enableBarCollapsing: true,
    }).then(() => undefined),
  );
