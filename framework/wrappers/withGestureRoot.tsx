import { GestureHandlerRootView } from "react-native-gesture-handler";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { createWrapper } from "./wrapper";

/** Gestures inside the screen work only below such a view. */
export const withGestureRoot = createWrapper("withGestureRoot", (Screen) => (props) => (
  <GestureHandlerRootView style={styles.root}>
    <Screen {...props} />
  </GestureHandlerRootView>
));

const styles = StyleSheet.create({ root: { flex: 1 } });
