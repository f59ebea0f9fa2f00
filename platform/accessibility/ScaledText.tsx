// Text that follows the system's font size, up to its `maxFontSizeMultiplier`. iPhones see to that themselves. Android
// keeps only the letters below the cap, not the space between lines, and the browser knows no font scale: for them the
// app multiplies both. A text inside another one inherits the size and the cap.
import { createContext, useContext } from "react";
import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import "../device/fonts";
import { useFontScale } from "../device/os";

const DEFAULT_SIZE = 14;

/** Android takes a face without a weight for a regular one, and writes Chinese, which comes from its own, accordingly. */
const WEIGHTS = new Map<string | undefined, TextStyle["fontWeight"]>([
  ["SourceSansPro-Regular", "400"],
  ["SourceSansPro-SemiBold", "600"],
  ["SourceSansPro-Bold", "700"],
]);

/** The factor of the text around this one; none outside of any text. */
const OuterScale = createContext<number | undefined>(undefined);

function scaled(style: TextStyle, scale: number): TextStyle {
  const times = (length: number | undefined) => (length === undefined ? undefined : length * scale);
  const { fontFamily, fontWeight = WEIGHTS.get(fontFamily), fontSize, lineHeight, letterSpacing } = style;
  return {
    ...style,
    fontWeight,
    fontSize: times(fontSize),
    lineHeight: times(lineHeight),
    letterSpacing: times(letterSpacing),
  };
}

function OwnScaledText({ maxFontSizeMultiplier: cap, allowFontScaling = true, style, ...rest }: TextProps) {
  const system = useFontScale();
  const outer = useContext(OuterScale);
  if (system === 1 && Platform.OS === "web") return <Text {...rest} style={style} />;

  const scale = !allowFontScaling ? 1 : cap ? Math.min(system, cap) : cap === 0 ? system : (outer ?? system);
  const base = outer === undefined ? { fontSize: DEFAULT_SIZE } : undefined;
  return (
    <OuterScale value={scale}>
      <Text {...rest} allowFontScaling={false} style={scaled(StyleSheet.flatten([base, style]), scale)} />
    </OuterScale>
  );
}

export const ScaledText = Platform.OS === "ios" ? Text : OwnScaledText;
