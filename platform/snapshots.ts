// Keeps the app's screens out of screenshots and of the system's list of open apps.
import { preventScreenCaptureAsync } from "expo-screen-capture";
import { Platform } from "react-native";

/** Android only. On iOS the app covers its screens itself. */
export function protectSnapshots(): void {
  if (Platform.OS === "android") preventScreenCaptureAsync().catch(() => undefined);
}
