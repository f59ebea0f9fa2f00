// The text of the app's own screens: regular font at body size. The system's font size enlarges it only up to a limit.
import { flattenDeep } from "es-toolkit/array/flattenDeep";
import { merge } from "es-toolkit/object/merge";
import { Children, type ReactNode } from "react";
import type { GestureResponderEvent, StyleProp, TextProps, TextStyle } from "react-native";
import { ScaledText } from "@/platform/accessibility/ScaledText";
import { maxFontSizeMultiplier, StyleSheet } from "./StyleSheet";
import { type Tagged, tagPress } from "./tagPress";

export type JovTextProps = TextProps & Tagged;

const isRecord = (entry: unknown): entry is TextStyle => typeof entry === "object" && entry !== null;

/**
 * Merges the styles into the default one, and nested objects property by property. A `fontWeight` above 300 selects the
 * semibold font.
 */
export function mergeTextStyle(style: StyleProp<TextStyle>): TextStyle {
  const layers: unknown[] = [styles.text, style];
  const merged = flattenDeep(layers)
    .filter(isRecord)
    .reduce<TextStyle>((result, layer) => merge(result, layer), {});
  if (!(Number(merged.fontWeight) > 300)) return merged;
  const { fontWeight, ...rest } = merged;
  return { ...rest, ...styles.bold };
}

export function JovText(props: JovTextProps) {
  const { style, onPress, gaEnabled, gaText, maxFontSizeMultiplier: cap = maxFontSizeMultiplier, ...rest } = props;
  const press = (event: GestureResponderEvent) => {
    tagPress({ gaEnabled, gaText });
    onPress?.(event);
  };
  return (
    <ScaledText
      maxFontSizeMultiplier={cap}
      accessibilityRole={onPress && "link"}
      {...rest}
      style={mergeTextStyle(style)}
      onPress={onPress && press}
    />
  );
}

const breakLines = (child: ReactNode) => (typeof child === "string" ? child.replaceAll("<br/>", "\n") : child);

/** For texts from the configuration, which contain "<br/>" for line breaks. */
export function JovAdvText({ children, ...rest }: JovTextProps) {
  return <JovText {...rest}>{Children.map(children, breakLines)}</JovText>;
}

const styles = StyleSheet.create({
  text: { fontFamily: "$fontFamilyRegular", fontSize: "$fontSizeBodyText2" },
  bold: { fontFamily: "$fontFamilyBold" },
});
