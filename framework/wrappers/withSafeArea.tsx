import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { createWrapper } from "./wrapper";

/** The white background of every screen. The top bar leaves room for the status bar. */
export const withSafeArea = createWrapper("withSafeArea", (Screen) => (props) => (
  <View style={styles.ground}>
    <Screen {...props} />
  </View>
));

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: "white" } });
