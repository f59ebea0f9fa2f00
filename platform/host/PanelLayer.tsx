import { StyleSheet, View } from "react-native";
import { usePanels } from "./panels";

/** Renders the open panels. If one takes all touches, screen readers can't reach the panels below it. */
export function PanelLayer() {
  const panels = usePanels();
  const barrier = panels.findLastIndex((panel) => panel.takesAllTouches);
  return panels.map(({ id, element }, index) => (
    <View key={id} aria-hidden={index < barrier} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {element}
    </View>
  ));
}
