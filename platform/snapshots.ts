// Keeps the app's screens out of screenshots and of the system's list of open apps.
import { preventScreenCaptureAsync } from "expo-screen-capture";
import { Platform } from "react-native";

let times = 0;

/** Android only. On iOS the app covers its screens itself. */
export function protectSnapshots(): void {
  if (Platform.OS !== "android") return;
  // Android gives an app that was left a new window, and the package does nothing for a name that it knows.
  times += 1;
  preventScreenCaptureAsync(`launch ${times}`).catch(() => undefined);
}
