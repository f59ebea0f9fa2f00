/*
 * Shows a picture or an animation in a padded, rounded frame, depending on what the address
 * contains. Without an address, the frame stays empty.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CacheImage } from "./CacheImage";
import { CacheLottie } from "./CacheLottie";

interface MultimediaFrameProps {
  /** The address of a picture or an animation. */
  uri?: string;
  width?: number;
  height?: number;
  loop?: boolean;
  autoPlay?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const MultimediaFrame = memo(function MultimediaFrame(props: MultimediaFrameProps) {
  const { uri, width, height, loop, autoPlay, style } = props;
  // Shared by both kinds of media. For an animation it comes after `style`, so that these measures
  // win over those in `style`.
  const size = { width, height };
  // Addresses with ".svg" contain animations, too.
  const isAnimation = uri?.includes(".svg") || uri?.includes(".json");
  // The test looks for the ending anywhere in the address and respects case: "a.json?v=2" is an
  // animation, "a.JSON" is a picture.
  return (
    <View style={[styles.frame, style]}>
      {uri && !isAnimation && <CacheImage source={{ uri }} style={size} />}
      {uri && isAnimation && <CacheLottie source={{ uri }} style={[style, size]} loop={loop} autoPlay={autoPlay} />}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { width: "auto", borderRadius: 6, paddingHorizontal: 3, paddingVertical: 2 },
});
