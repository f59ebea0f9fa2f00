import { memo } from "react";
import { type DimensionValue, type StyleProp, View, type ViewStyle } from "react-native";
import { VimoTheme } from "./VimoTheme";

const shades = VimoTheme.Palette.grey;

interface LoadingSkeletonProps {
  /** The shade of grey: "140" on white cards, "400" on dark backgrounds. */
  greyNumber: `${keyof typeof shades}`;
  width?: DimensionValue;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grey bar in place of a text that is still loading. */
export const LoadingSkeleton = memo(function LoadingSkeleton(props: LoadingSkeletonProps) {
  const { greyNumber, width, height, style } = props;
  return <View style={[{ borderRadius: 9, width, height, backgroundColor: shades[greyNumber] }, style]} />;
});
