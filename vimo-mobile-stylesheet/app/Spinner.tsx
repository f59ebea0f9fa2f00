// The busy sign: a ring of strokes, blue, or white with the type "section" on a coloured ground.
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Animation } from "@/platform/Animation";
import section from "../inner/SectionSpinner-Native.generated.json";
import normal from "../inner/Spinner-Native.generated.json";
import { StyleSheet } from "./StyleSheet";

export interface SpinnerProps {
  /** "small" takes 24 points instead of 48. */
  size?: string;
  type?: string;
  style?: StyleProp<ViewStyle>;
}

export const Spinner = memo(function Spinner({ size, type, style }: SpinnerProps) {
  const box = size === "small" ? styles.smallContainer : styles.container;
  return (
    <View style={[box, style]} accessibilityRole="progressbar">
      <Animation
        source={type === "section" ? section : normal}
        autoPlay
        loop
        style={size === "small" ? styles.small : styles.normal}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  container: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  smallContainer: { width: 24, height: 24, alignItems: "center", justifyContent: "center" },
  normal: { width: 48, height: 48 },
  small: { width: 24, height: 24 },
});
