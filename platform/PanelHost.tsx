// The layer above the whole app, for what the phone has no view of its own for.
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { PanelLayer } from "./host/PanelLayer";
import { readLaunchingLink } from "./links";

/** Stands last inside the `WindowProvider`, after the navigation host. */
export function PanelHost() {
  useEffect(readLaunchingLink, []);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <PanelLayer />
    </View>
  );
}
