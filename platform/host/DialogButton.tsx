/*
 * The text button that the panels and dialogs in this folder share. It has no background until
 * it's pressed, and callers adapt it with `style` and `textStyle`, which override the defaults.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { colours, FONT_CAP, fonts } from "./dialogStyles";

interface DialogButtonProps {
  text: string;
  isStrong?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress(): void;
}

/**
 * The order of the styles matters. `style` can replace the defaults, such as the minimum height,
 * and `pressed` comes last, so that its background shows even on a button that callers have
 * coloured.
 */
export function DialogButton({ text, isStrong = false, style, textStyle, onPress }: DialogButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={text}
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <ScaledText
        maxFontSizeMultiplier={FONT_CAP}
        style={[isStrong ? fonts.strong : fonts.regular, styles.text, textStyle]}
      >
        {text}
      </ScaledText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 48, justifyContent: "center" },
  pressed: { backgroundColor: colours.pressed },
  text: { fontSize: 17, lineHeight: 22, color: colours.accent },
});
