// Dims the whole screen and shows a spinner while the customer has to wait.
import { memo } from "react";
import { View } from "react-native";
import { StyleSheet } from "./app/StyleSheet";
import { LoadingSpinner } from "./LoadingSpinner";
import { VimoTheme } from "./VimoTheme";

interface LoadingOverlayProps {
  /** The name for screen readers. By default, it's "Loading". */
  name?: string;
  zIndex?: number;
}

export const LoadingOverlay = memo(function LoadingOverlay({ name, zIndex }: LoadingOverlayProps) {
  return (
    <View style={[styles.root, { zIndex }]}>
      <View style={styles.backdrop} />
      <View style={styles.box}>
        <LoadingSpinner name={name} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  root: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  backdrop: { position: "absolute", width: "100%", height: "100%", backgroundColor: "black", opacity: 0.3 },
  box: { width: 96, height: 96, padding: 24, borderRadius: 8, backgroundColor: VimoTheme.color.white },
});
