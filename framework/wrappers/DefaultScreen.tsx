// The splash, which is the first screen of every launch.
import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { bindScreenInfo } from "../navigation/screenInfo";
import { AppDefaultBg } from "./AppDefaultBg";

function Splash() {
  return (
    <View style={styles.screen}>
      <AppDefaultBg />
    </View>
  );
}
Splash.displayName = "DefaultScreen";

/**
 * Other screens pass the key of their title where this one passes null, as the splash has no
 * title.
 */
export const DefaultScreen = bindScreenInfo("system", "DefaultScreen")(Splash, null);

/**
 * Read from the bound component, so the name can't drift from the one that `bindScreenInfo`
 * assigned.
 */
export const DEFAULT_SCREEN_NAME = DefaultScreen.screenId;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: "$vimoAppColor" },
});
