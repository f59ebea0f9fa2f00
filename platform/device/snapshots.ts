// Hides the app's screens in the app switcher. Android: also blocks screenshots.
import { enableAppSwitcherProtectionAsync, preventScreenCaptureAsync } from "expo-screen-capture";
import { Platform } from "react-native";

/** Makes all text unreadable. */
const STRONGEST_BLUR = 1;

let times = 0;

/**
 * iOS: blurs the app while another app, the app switcher or a system dialog is in front. Android: blocks screenshots,
 * and hides the app's content in the app switcher.
 */
export function protectSnapshots(): void {
  times += 1;
  if (Platform.OS === "android") {
    // Android creates a new window when the app is opened again, and screenshots must be blocked there, too. The
    // package ignores keys that it knows, so each call needs a new one.
    preventScreenCaptureAsync(`launch ${times}`).catch(() => undefined);
  } else if (times === 1) {
    enableAppSwitcherProtectionAsync(STRONGEST_BLUR).catch(() => undefined);
  }
}
