// Covers its parent while something loads. With `style`, the cover can be transparent.
import { View, type ViewProps } from "react-native";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export function LoadingView({ children = <Spinner />, style, ...rest }: ViewProps) {
  return (
    <View {...rest} style={[styles.container, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255, 255, 255, 1)",
  },
});
