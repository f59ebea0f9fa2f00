import { memo } from "react";
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { PlainTouchable } from "./inner/PlainTouchable";
import { styles as palette } from "./styles";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";

export interface TextlinkProps {
  title?: string;
  onPress?: () => void;
  leftIconKey?: VimoIconProps["iconKey"];
  rightIconKey?: VimoIconProps["iconKey"];
  titleColor?: ColorValue;
  /** True inside a card that is a button itself. Screen readers and keyboards then skip the link. */
  isInButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

const color = palette.colors.primary[300];

export const Textlink = memo(function Textlink(props: TextlinkProps) {
  const { title, onPress, leftIconKey, rightIconKey, titleColor, isInButton = false, style } = props;
  return (
    <PlainTouchable
      testID={`${VimoTestId.BUTTON_GOTO}-textlink-${title}`}
      hitSlop={10}
      accessible={!isInButton}
      focusable={!isInButton}
      onPress={onPress}
      style={[styles.link, style]}
    >
      <VimoIcon iconKey={leftIconKey} color={color} />
      {title ? (
        <VimoText name="Title_S/ComplexContent/Center/Indigo" fontColor={titleColor} wrapperStyle={styles.title}>
          {title}
        </VimoText>
      ) : null}
      <VimoIcon iconKey={rightIconKey} color={color} />
    </PlainTouchable>
  );
});

const styles = StyleSheet.create({
  link: {
    flexDirection: "row",
    alignItems: "center",
    width: "auto",
    borderRadius: 6,
    paddingHorizontal: 3,
    paddingVertical: 2,
  },
  title: { flexShrink: 1, marginHorizontal: 4, marginVertical: 2 },
});
