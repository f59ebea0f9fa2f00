/*
 * Draws a button with an icon above its caption and, for new features, a badge at the top right
 * corner. A press first hides the badge through local state and then calls the caller's `onPress`.
 */
import { memo, useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Badge } from "./Badge";
import { CappedText } from "./inner/CappedText";
import { PlainTouchable } from "./inner/PlainTouchable";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoTheme } from "./VimoTheme";

export interface FeatureButtonProps {
  title?: string;
  onPress: () => void;
  iconKey?: VimoIconProps["iconKey"];
  /** Shows a badge until the first press. */
  isNew?: boolean;
  /**
   * Null and a missing value both give "NEW". An empty string is kept as it is.
   */
  badgeTitle?: string | null;
  /** The font size of the caption. */
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

export const FeatureButton = memo(function FeatureButton(props: FeatureButtonProps) {
  const { title = "", onPress, iconKey, isNew, badgeTitle, fontSize = 14, style } = props;
  // Lives as long as the mounted button, so after a remount a feature that still has `isNew` shows
  // its badge again.
  const [isPressed, setPressed] = useState(false);
  const press = () => {
    setPressed(true);
    onPress();
  };
  // The line height follows the font size, so the default of 14 gives 14 * 1.2 = 16.8.
  return (
    <PlainTouchable
      testID={`${VimoTestId.BUTTON_FEATURE_ICON}-${title}`}
      onPress={press}
      style={[styles.button, style]}
    >
      <VimoIcon iconKey={iconKey} width={40} height={40} color="" />
      <CappedText name="BodyTextS/normal-12em/Center/MineShaft" fontStyle={{ fontSize, lineHeight: fontSize * 1.2 }}>
        {title}
      </CappedText>
      {isNew && !isPressed && (
        <Badge title={badgeTitle ?? "NEW"} backgroundColor={VimoTheme.error} style={styles.badge} />
      )}
    </PlainTouchable>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: "center", gap: 8 },
  badge: { position: "absolute", top: -6, right: -3 },
});
