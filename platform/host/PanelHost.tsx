// The layer above the whole app, for what the phone has no view of its own for.
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { readLaunchingLink } from "../links/links";
import { PanelLayer } from "./PanelLayer";

/** Stands last inside the `WindowProvider`, after the navigation host. */
export function PanelHost() {
  useEffect(readLaunchingLink, []);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <PanelLayer />
    </View>
  );
}
