// Renders the open panels over the whole app.
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { readLaunchingLink } from "../links/links";
import { PanelLayer } from "./PanelLayer";

/** Render it after the navigation host, so that the panels cover the screens. */
export function PanelHost() {
  useEffect(readLaunchingLink, []);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <PanelLayer />
    </View>
  );
}
