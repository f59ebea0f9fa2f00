// Text that follows the system's font size, up to its `maxFontSizeMultiplier`. iOS does this by itself. Android limits
// only the letters, not the line height, and browsers have no font scale, so the app scales both there. Nested texts
// inherit the scale and the limit.
import { createContext, useContext } from "react";
import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import "../device/fonts";
import { useFontScale } from "../device/os";

const DEFAULT_SIZE = 14;

/**
 * The `fontWeight` for each font face. Android: without it, every face counts as regular, and Chinese text, which uses
 * the system's own font, would never be bold.
 */
const WEIGHTS = new Map<string | undefined, TextStyle["fontWeight"]>([
  ["SourceSansPro-Regular", "400"],
  ["SourceSansPro-SemiBold", "600"],
  ["SourceSansPro-Bold", "700"],
]);

/** The scale of the surrounding text. Undefined outside a text. */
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
