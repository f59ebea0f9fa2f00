import { StyleSheet, View } from "react-native";
import { usePanels } from "./panels";

/** Screen readers can't reach panels below one that takes all touches. */
export function PanelLayer() {
  const panels = usePanels();
  const barrier = panels.findLastIndex((panel) => panel.takesAllTouches);
  return panels.map(({ id, element }, index) => (
    <View key={id} aria-hidden={index < barrier} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {element}
    </View>
  ));
}
