import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useMarginStyleSplitter } from "./inner/useMarginStyleSplitter";

interface VimoShadowProps {
  /** Only the margins and the corner radius are used. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A soft shadow on all sides. No parent may clip its content. */
export function VimoShadow({ style, children }: VimoShadowProps) {
  const { margin, others } = useMarginStyleSplitter(style);
  return <View style={[styles.shadow, { borderRadius: others.borderRadius ?? 8 }, margin]}>{children}</View>;
}

const styles = StyleSheet.create({
  shadow: { alignSelf: "stretch", boxShadow: "0 0 8px rgba(0, 0, 0, 0.08)" },
});
