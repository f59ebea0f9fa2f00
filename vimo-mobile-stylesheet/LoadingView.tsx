/*
 * Covers its parent and centres a large system spinner on it.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { styles as palette } from "./styles";

interface LoadingViewProps {
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A transparent cover with the system's own spinner. */
export function LoadingView({ isLoading = true, style }: LoadingViewProps) {
  // `isLoading` only controls the animation. The cover itself is rendered in either case, so a
  // parent that wants it gone has to stop rendering this component.
  return (
    <View style={[styles.cover, style]}>
      <ActivityIndicator size="large" color={palette.colors.primary[300]} animating={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, flex: 1, zIndex: 1, alignItems: "center", justifyContent: "center" },
});
