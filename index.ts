// The app's entry. Import `expo` first: it installs the standard `URL` on phones.
import "expo";
import { registerRootComponent } from "expo";
import { LogBox } from "react-native";
import { AppRoot } from "./src/AppRoot";

// In release builds, the features' own notes mustn't appear on the phone's console. Warnings and errors still do.
if (!__DEV__) console.log = () => {};
LogBox.ignoreAllLogs();

registerRootComponent(AppRoot);
