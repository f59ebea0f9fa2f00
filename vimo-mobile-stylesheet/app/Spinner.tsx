// The loading spinner: a ring of strokes. It's blue, or white with the type "section", for coloured backgrounds.
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Animation } from "@/platform/media/Animation";
import { accessibleLabel } from "../inner/accessibleLabel";
import section from "../inner/SectionSpinner-Native.generated.json";
import normal from "../inner/Spinner-Native.generated.json";
import { useLoadingAnnouncement } from "../inner/useLoadingAnnouncement";
import { StyleSheet } from "./StyleSheet";

interface SpinnerProps {
  /** The name for screen readers. By default, it's "Loading". */
  name?: string;
  /** "small" is 24 points wide instead of 48. */
  size?: string;
  type?: string;
  style?: StyleProp<ViewStyle>;
}

export const Spinner = memo(function Spinner({ name, size, type, style }: SpinnerProps) {
  const label = name ?? accessibleLabel("UI_SPOKEN_LOADING");
  useLoadingAnnouncement(label);
  const box = size === "small" ? styles.smallContainer : styles.container;
  return (
    <View accessible accessibilityRole="progressbar" aria-label={label} style={[box, style]}>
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
