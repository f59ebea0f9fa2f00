/*
 * Wraps its children in a padded, vertically centred panel with a shadow. The caller's style comes
 * last, so it can replace any default, even `flex`.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { styles as palette } from "./styles";

interface CardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A panel with a strong shadow, which fills its parent. */
export function Card({ style, children }: CardProps) {
  return <View style={[styles.card, style]}>{children}</View>;
}

/**
 * The suffix "d6" is the shadow's opacity in hex, 214 / 255 or about 84%. It works only while
 * `gray[700]` is a six-digit hex colour.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: "center",
    paddingVertical: 16,
    paddingHorizontal: 24,
    backgroundColor: palette.colors.background.default,
    boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 12, color: `${palette.colors.gray[700]}d6` }],
  },
});
