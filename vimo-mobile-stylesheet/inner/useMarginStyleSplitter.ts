import { useMemo } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/** Separates the margins, which belong to a component's outermost view, from the styles of its visible view. */
export function useMarginStyleSplitter(style: StyleProp<ViewStyle>): { margin: ViewStyle; others: ViewStyle } {
  return useMemo(() => {
    const entries = Object.entries(StyleSheet.flatten(style) ?? {});
    const isMargin = ([key]: [string, unknown]) => key.startsWith("margin");
    return {
      margin: Object.fromEntries(entries.filter(isMargin)),
      others: Object.fromEntries(entries.filter((entry) => !isMargin(entry))),
    };
  }, [style]);
}
