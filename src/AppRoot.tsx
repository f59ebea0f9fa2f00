// What the system draws: the phone's window around the app.
import { View } from "react-native";
import { WindowProvider } from "@/platform/os";

export function AppRoot() {
  return (
    <WindowProvider>
      <View style={{ flex: 1, backgroundColor: "#00008f" }} />
    </WindowProvider>
  );
}
