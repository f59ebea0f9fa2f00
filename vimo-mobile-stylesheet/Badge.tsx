/*
 * Draws a single line of white text on a small rounded box, in the colour that the caller gives.
 */
import { memo } from "react";
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CappedText } from "./inner/CappedText";

interface BadgeProps {
  title?: string;
  /**
   * Applied after `style`, so a background colour in `style` has no effect. The text is white, so
   * the colour must be dark enough.
   */
  backgroundColor: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** A small label on a coloured background. */
export const Badge = memo(function Badge({ title, backgroundColor, style }: BadgeProps) {
  return (
    <View style={[styles.badge, style, { backgroundColor }]}>
      <CappedText name="Remarks-L/Center/White" numberOfLines={1}>
        {title}
      </CappedText>
    </View>
  );
});

const styles = StyleSheet.create({
  badge: { borderRadius: 4, paddingHorizontal: 3, paddingVertical: 2 },
});
