// Gestures inside a screen work only below such a view.
import { GestureHandlerRootView } from "react-native-gesture-handler";

export const GestureRoot = GestureHandlerRootView;
