// Renders what phones draw themselves: dialogs, the biometric panel, the status bar. In LOCAL builds, it also provides
// `window.phone`, with which people and browser tests control the phone.
import { StyleSheet, View } from "react-native";
import { buildSetting } from "../device/buildSettings";
import { installSimulator } from "../simulator";
import { PanelLayer } from "./PanelLayer";
import { StatusBar } from "./StatusBar";
import "../input/keyPresses";
// Push messages arrive even if the app hasn't registered a handler.
import "../device/notifications";

if (buildSetting("APP_VERSION_ENV") === "LOCAL") installSimulator();

// In browsers, a double click would select the page's text.
document.body.style.userSelect = "none";

export function PanelHost() {
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <StatusBar />
      <PanelLayer />
    </View>
  );
}
