// Everything that a phone draws itself: dialogs, the sensor's panel, the status bar. A LOCAL build also
// offers `window.phone` here, with which people and browser tests play the phone.
import { StyleSheet, View } from "react-native";
import { buildSetting } from "../device/buildSettings";
import { installSimulator } from "../simulator";
import { PanelLayer } from "./PanelLayer";
import { StatusBar } from "./StatusBar";
import "../input/keyPresses";
// Messages arrive whether the app listens or not.
import "../device/notifications";

if (buildSetting("APP_VERSION_ENV") === "LOCAL") installSimulator();

// As on a phone. Here two quick presses would select everything in view.
document.body.style.userSelect = "none";

export function PanelHost() {
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <StatusBar />
      <PanelLayer />
    </View>
  );
}
