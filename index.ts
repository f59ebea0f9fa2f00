// The app's entry. `expo` comes first: it installs the standard URL on phones.
import "expo";
import "react-native-gesture-handler";
import { registerRootComponent } from "expo";
import { AppRoot } from "./src/AppRoot";

registerRootComponent(AppRoot);
