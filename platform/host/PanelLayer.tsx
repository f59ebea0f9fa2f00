import { StyleSheet, View } from "react-native";
import { usePanels } from "./panels";

/** Below one that leaves no touch to the others, screen readers find nothing either. */
export function PanelLayer() {
  const panels = usePanels();
  const barrier = panels.findLastIndex((panel) => panel.takesAllTouches);
  return panels.map(({ id, element }, index) => (
    <View key={id} aria-hidden={index < barrier} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {element}
    </View>
  ));
}
