// The app's entry. Import `expo` first: it installs the standard `URL` on phones.
import "expo";
import { registerRootComponent } from "expo";
import { LogBox } from "react-native";
import { AppRoot } from "./src/AppRoot";

// Silences `console.log` in release builds, so that the phone's console doesn't show what the features log. Warnings
// and errors still appear there.
if (!__DEV__) console.log = () => {};
LogBox.ignoreAllLogs();

registerRootComponent(AppRoot);
