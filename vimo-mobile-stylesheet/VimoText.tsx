// The UI kit's text in a named style: <VimoText name="Title_L/ComplexContent/Left/MineShaft">. The system's font size
// enlarges it without a limit, unless a `maxFontSizeMultiplier` is set.
import { memo } from "react";
import { type ColorValue, type StyleProp, type TextProps, type TextStyle, View, type ViewStyle } from "react-native";
import { ScaledText } from "@/platform/accessibility/ScaledText";
import type { FontTypeName } from "./inner/FontType";
import { textStyleOf } from "./inner/textStyleOf";
import { styles } from "./styles";

export interface VimoTextProps extends TextProps {
  name?: FontTypeName | (string & {});
  /** Overrides all other text styles. */
  fontStyle?: StyleProp<TextStyle>;
  /** The style of the box around the text. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Changes only the font size. The line height still comes from `name`. */
  size?: keyof typeof styles.fontSizes;
  fontColor?: ColorValue;
  bold?: boolean;
  underline?: boolean;
}

const { normal: regular, 600: semibold } = styles.fontFamilies.SourceSansPro;

export const VimoText = memo(function VimoText(props: VimoTextProps) {
  const { name, fontStyle, wrapperStyle, size, fontColor, bold, underline, style: _unused, ...rest } = props;
  const style = [
    { fontFamily: regular },
    name && textStyleOf(name),
    bold && { fontFamily: semibold },
    underline && { textDecorationLine: "underline" as const },
    size && { fontSize: styles.fontSizes[size] },
    fontColor && { color: fontColor },
    fontStyle,
  ];
  return (
    <View style={wrapperStyle}>
      <ScaledText {...rest} style={style} />
    </View>
  );
});
