/*
 * Keeps the children mounted beneath an opaque cover, so their state survives while they are
 * hidden. The cover is added and removed as a later sibling of the children.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { AppDefaultBg } from "./AppDefaultBg";

interface Props {
  showSecurityScreen: boolean;
  children: ReactNode;
}

/** Covers its children with the app's background if `showSecurityScreen` is true. */
export function SecurityScreen({ showSecurityScreen, children }: Props) {
  return (
    <View style={styles.container}>
      {children}
      {showSecurityScreen && (
        <View testID="securityScreen" style={styles.cover}>
          <AppDefaultBg />
        </View>
      )}
    </View>
  );
}

/**
 * The cover fills the container, so it hides no more than the area the container gets. A direct
 * child with a `zIndex` above 100 would be drawn over it.
 */
const styles = StyleSheet.create({
  container: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 100 },
});
