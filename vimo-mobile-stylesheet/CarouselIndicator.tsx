import { memo } from "react";
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { VimoTheme } from "./VimoTheme";

export interface CarouselIndicatorProps {
  total?: number;
  currentIndex?: number;
  /** Shows a row of dots instead of a column. */
  horizontal?: boolean;
  /** The colour of all dots but the current one. */
  color?: ColorValue;
  /** "light" makes the current dot white. */
  theme?: string;
  style?: StyleProp<ViewStyle>;
}

/** The dots that show the position in a carousel. */
export const CarouselIndicator = memo(function CarouselIndicator(props: CarouselIndicatorProps) {
  const { total = 0, currentIndex, horizontal, color = "#ccc", theme, style } = props;
  const current = [
    horizontal ? styles.wide : styles.high,
    { backgroundColor: theme === "light" ? VimoTheme.white : VimoTheme.primary },
  ];
  const dots = Array.from({ length: total }, (_, index) => index);
  return (
    <View style={[styles.dots, horizontal && styles.row, style]}>
      {dots.map((index) => (
        <View key={index} style={index === currentIndex ? current : [styles.dot, { backgroundColor: color }]} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  dots: { gap: 8, alignItems: "center", justifyContent: "center" },
  row: { flexDirection: "row" },
  dot: { width: 8, height: 8, borderRadius: 4 },
  wide: { width: 16, height: 8, borderRadius: 6 },
  high: { width: 8, height: 16, borderRadius: 6 },
});
