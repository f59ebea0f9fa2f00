// Keeps the app's screens out of screenshots and of the system's list of open apps.
import { enableAppSwitcherProtectionAsync, preventScreenCaptureAsync } from "expo-screen-capture";
import { Platform } from "react-native";

/** Nothing can be read through it. */
const STRONGEST_BLUR = 1;

let times = 0;

/** iOS blurs the app as long as another app, the list of open ones or a question of the phone's is in front. */
export function protectSnapshots(): void {
  times += 1;
  if (Platform.OS === "android") {
    // Android gives an app that was left a new window, and the package does nothing for a name that it knows.
    preventScreenCaptureAsync(`launch ${times}`).catch(() => undefined);
  } else if (times === 1) {
    enableAppSwitcherProtectionAsync(STRONGEST_BLUR).catch(() => undefined);
  }
}
