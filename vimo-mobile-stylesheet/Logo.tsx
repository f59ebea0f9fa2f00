/*
 * Shows the logo picture in a light or a dark version, with a label for screen readers.
 */
import { memo } from "react";
import { Image, type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { img } from "./img";

interface LogoProps {
  /** "dark" is for light backgrounds. */
  type?: "light" | "dark" | (string & {});
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ImageStyle>;
}

/**
 * Only "dark" selects the dark logo, so a missing or unknown type gives the light one. `style`
 * comes after the default size of 159 by 25 and can replace it.
 */
export const Logo = memo(function Logo({ type, containerStyle, style }: LogoProps) {
  return (
    <View style={containerStyle}>
      <Image
        source={img(type === "dark" ? "logo-dark" : "logo-light")}
        style={[{ width: 159, height: 25 }, style]}
        accessibilityLabel="Vimo by JOV"
      />
    </View>
  );
});
