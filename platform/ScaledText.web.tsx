// The browser's text knows no font scale, so size and line height are multiplied here. A text inside
// another one inherits the size and the cap.
import { createContext, useContext } from "react";
import { StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import "./fonts";
import { fontScale } from "./os";

const DEFAULT_SIZE = 14;

/** The factor of the text around this one; none outside of any text. */
const OuterScale = createContext<number | undefined>(undefined);

function scaled(style: TextStyle, scale: number): TextStyle {
  const times = (length: number | undefined) => (length === undefined ? undefined : length * scale);
  const { fontSize, lineHeight, letterSpacing } = style;
  return { ...style, fontSize: times(fontSize), lineHeight: times(lineHeight), letterSpacing: times(letterSpacing) };
}

export function ScaledText({ maxFontSizeMultiplier: cap, allowFontScaling = true, style, ...rest }: TextProps) {
  const system = fontScale();
  const outer = useContext(OuterScale);
  if (system === 1) return <Text {...rest} style={style} />;

  const scale = !allowFontScaling ? 1 : cap ? Math.min(system, cap) : cap === 0 ? system : (outer ?? system);
  const base = outer === undefined ? { fontSize: DEFAULT_SIZE } : undefined;
  return (
    <OuterScale value={scale}>
      <Text {...rest} style={scaled(StyleSheet.flatten([base, style]), scale)} />
    </OuterScale>
  );
}
