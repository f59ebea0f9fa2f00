// The phone's browser in a sheet over the app, for sign-ins that a web view isn't trusted with.
import { openAuthSessionAsync } from "expo-web-browser";
import { markHandled } from "../markHandled";

/** The sheet closes itself at an address that begins with `closeAt`. Resolves when it has closed, whoever did it. */
export const openInAppBrowser = (url: string, closeAt?: string): Promise<void> =>
  markHandled(
    openAuthSessionAsync(url, closeAt, {
      showTitle: false,
      enableDefaultShareMenuItem: false,
      enableBarCollapsing: true,
    }).then(() => undefined),
  );
