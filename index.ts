// The app's entry. `expo` comes first: it installs the standard URL on phones.
import "expo";
import { registerRootComponent } from "expo";
import { LogBox } from "react-native";
import { AppRoot } from "./src/AppRoot";

// What features write there for themselves is nobody's business. Warnings and errors still show.
if (!__DEV__) console.log = () => {};
LogBox.ignoreAllLogs();

registerRootComponent(AppRoot);
