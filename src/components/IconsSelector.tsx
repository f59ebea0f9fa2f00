// One glyph of an icon font, by the font's name. A font is loaded when its first glyph is asked for.
import type { ComponentType } from "react";
import type { StyleProp, TextStyle } from "react-native";

type IconFont = ComponentType<{ name: string; style?: StyleProp<TextStyle> }>;

const fonts = new Map<string, () => { default: unknown }>([
  ["Entypo", () => require("@expo/vector-icons/Entypo")],
  ["EvilIcons", () => require("@expo/vector-icons/EvilIcons")],
  ["Feather", () => require("@expo/vector-icons/Feather")],
  ["FontAwesome", () => require("@expo/vector-icons/FontAwesome")],
  ["Foundation", () => require("@expo/vector-icons/Foundation")],
  ["Ionicons", () => require("@expo/vector-icons/Ionicons")],
  ["MaterialIcons", () => require("@expo/vector-icons/MaterialIcons")],
  ["MaterialCommunityIcons", () => require("@expo/vector-icons/MaterialCommunityIcons")],
  ["Octicons", () => require("@expo/vector-icons/Octicons")],
  ["Zocial", () => require("@expo/vector-icons/Zocial")],
  ["SimpleLineIcons", () => require("@expo/vector-icons/SimpleLineIcons")],
]);

export interface IconsSelectorProps {
  set?: string | null;
  name?: string | null;
  /** Size and colour. */
  style?: StyleProp<TextStyle>;
}

export function IconsSelector({ set, name, style }: IconsSelectorProps) {
  const load = fonts.get(set ?? "");
  if (!load || !name) return null;
  const Font = load().default as IconFont;
  return <Font name={name} style={style} />;
}
