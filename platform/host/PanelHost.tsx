// Renders the open panels above the whole app.
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { readLaunchingLink } from "../links/links";
import { PanelLayer } from "./PanelLayer";

/** The last child of `WindowProvider`, after the navigation host. */
export function PanelHost() {
  useEffect(readLaunchingLink, []);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <PanelLayer />
    </View>
  );
}
