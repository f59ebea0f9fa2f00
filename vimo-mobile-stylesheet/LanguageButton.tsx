/*
 * Shows the current language with an arrow beside it as one touchable row. It doesn't change the
 * language itself but leaves that to `onPress`.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { accessibleLabel } from "./inner/accessibleLabel";
import { CappedText } from "./inner/CappedText";
import { PlainTouchable } from "./inner/PlainTouchable";
import { styles as palette } from "./styles";
import { VimoIcon } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";

interface LanguageButtonProps {
  /** The short name of the current language. */
  currentLanguage?: string;
  onPress?: () => void;
  /** "light" is for dark backgrounds. */
  theme?: string;
  /**
   * Goes to the outer view, not to the touchable row, so it places the button without changing how
   * its content is laid out.
   */
  style?: StyleProp<ViewStyle>;
}

export const LanguageButton = memo(function LanguageButton(props: LanguageButtonProps) {
  const { currentLanguage = "", onPress, theme, style } = props;
  // Exactly "light" gives white. Any other value, also a missing theme, gives the primary colour.
  // Text and arrow share the result, so they can't differ.
  const color = theme === "light" ? palette.colors.white : palette.colors.primary[300];
  return (
    <View style={style}>
      <PlainTouchable
        testID={VimoTestId.BUTTON_LANGUAGE}
        aria-label={accessibleLabel("UI_SPOKEN_LANGUAGE", currentLanguage)}
        hitSlop={10}
        onPress={onPress}
        style={styles.button}
      >
        <CappedText name="BodyTextL/short-paragraph-15em/Left/Indigo" fontColor={color}>
          {currentLanguage}
        </CappedText>
        <VimoIcon iconKey="functional/arrow-bottom" width={24} height={24} color={color} />
      </PlainTouchable>
    </View>
  );
});

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center" },
});
