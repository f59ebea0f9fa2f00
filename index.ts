// The app's entry. Import `expo` first: it installs the standard `URL` on phones.
import "expo";
import { registerRootComponent } from "expo";
import { LogBox } from "react-native";
import { AppRoot } from "./src/AppRoot";

// Release builds mustn't write what the features log to the phone's console. Warnings and errors still appear there.
if (!__DEV__) console.log = () => {};
LogBox.ignoreAllLogs();

registerRootComponent(AppRoot);
