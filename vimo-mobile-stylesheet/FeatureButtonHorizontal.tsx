/*
 * Draws an icon with its caption beside it, centred in one row. Unlike `FeatureButton`, it has no
 * badge and no state, and `onPress` is handed on as it comes.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { CappedText } from "./inner/CappedText";
import { PlainTouchable } from "./inner/PlainTouchable";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";

interface FeatureButtonHorizontalProps {
  title?: string;
  onPress?: () => void;
  iconKey?: VimoIconProps["iconKey"];
  style?: StyleProp<ViewStyle>;
}

/**
 * Memoized, so a parent that creates a new `onPress` or `style` in each render makes the button
 * render again.
 */
export const FeatureButtonHorizontal = memo(function FeatureButtonHorizontal(props: FeatureButtonHorizontalProps) {
  const { title, onPress, iconKey, style } = props;
  return (
    <PlainTouchable
      testID={`${VimoTestId.BUTTON_FEATURE_ICON}-horizontal-${title}`}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <VimoIcon iconKey={iconKey} width={40} height={40} color="" />
      <CappedText fontStyle={styles.title}>{title}</CappedText>
    </PlainTouchable>
  );
});

/**
 * The caption's size is fixed here at 14 and its width ends at 85 points, so callers can't adapt
 * it to their space as with `fontSize` in `FeatureButton`.
 */
const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
  title: { maxWidth: 85, color: "#333333", fontSize: 14, textAlign: "center" },
});
