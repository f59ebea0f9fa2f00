// The UI kit's pill-shaped button. `disabled` only changes its colours, and it still takes presses: inactive tabs are
// disabled buttons, and a press selects them.
import { useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import type { JovTouchableOpacityProps } from "./app/jovTouchables";
import { CappedText } from "./inner/CappedText";
import { PlainTouchable } from "./inner/PlainTouchable";
import type { VimoTextProps } from "./VimoText";

export interface VimoButtonProps
  extends Pick<
    JovTouchableOpacityProps,
    "onPress" | "onPressIn" | "onLayout" | "testID" | "accessibilityRole" | "aria-selected"
  > {
  label?: string;
  type?: "default" | "outline" | (string & {});
  variant?: "primary" | "secondary" | (string & {});
  size?: "big" | "small" | (string & {});
  /** The text style of the caption. */
  fontName?: VimoTextProps["name"];
  /** The caption's colour. By default, the caption of an outline button has the colour of its border. */
  fontColor?: VimoTextProps["fontColor"];
  fullWidth?: boolean;
  disabled?: boolean;
  /** Shows the caption as it is. Otherwise it's in capitals. */
  allowLowerCase?: boolean;
  style?: StyleProp<ViewStyle>;
}

const primary = { default: "#494df4", active: "#3032c1", disabled: "#cccccc" };
const secondary = { default: "#F07662", active: "#ce1D00", disabled: "#cccccc" };

export function VimoButton({
  label = "",
  type = "default",
  variant,
  size = "big",
  fontName = "Title_L/ComplexContent/Center/White",
  fontColor,
  fullWidth,
  disabled,
  allowLowerCase,
  style,
  onPressIn,
  ...rest
}: VimoButtonProps) {
  const [state, setState] = useState<"default" | "active">("default");
  const color = (variant === "secondary" ? secondary : primary)[disabled ? "disabled" : state];
  const isOutline = type === "outline";
  return (
    <PlainTouchable
      {...rest}
      hitSlop={5}
      onPressIn={(event) => {
        setState("active");
        onPressIn?.(event);
      }}
      onPressOut={() => setState("default")}
      style={[
        styles.button,
        size === "big" ? styles.big : styles.small,
        type === "default" && { backgroundColor: color },
        isOutline && [styles.outline, { borderColor: color }],
        fullWidth && styles.fullWidth,
        style,
      ]}
    >
      <CappedText name={fontName} fontColor={fontColor ?? (isOutline ? color : undefined)}>
        {allowLowerCase ? label : label.toUpperCase()}
      </CappedText>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  // With one line of text, `minHeight` applies, and the button is a full pill. A long caption makes it taller.
  button: { justifyContent: "center", paddingVertical: 6, borderRadius: 24, maxWidth: 288 },
  big: { minHeight: 40, paddingHorizontal: 18 },
  small: { minHeight: 35, paddingHorizontal: 12.5 },
  outline: { backgroundColor: "transparent", borderWidth: 2 },
  fullWidth: { width: "100%", maxWidth: "100%" },
});
