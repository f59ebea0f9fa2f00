// One glyph of an icon font, by the font's name. A font is loaded when its first glyph is asked for: their tables
// of glyphs are long.
import { type ComponentType, lazy, Suspense } from "react";
import type { StyleProp, TextStyle } from "react-native";

type IconFont = ComponentType<{ name: string; style?: StyleProp<TextStyle> }>;

/** Each font takes only its own glyphs' names, and here any text may come. */
const font = (load: () => Promise<{ default: unknown }>) => lazy(load as () => Promise<{ default: IconFont }>);

const fonts = new Map([
  ["Entypo", font(() => import("@expo/vector-icons/Entypo"))],
  ["EvilIcons", font(() => import("@expo/vector-icons/EvilIcons"))],
  ["Feather", font(() => import("@expo/vector-icons/Feather"))],
  ["FontAwesome", font(() => import("@expo/vector-icons/FontAwesome"))],
  ["Foundation", font(() => import("@expo/vector-icons/Foundation"))],
  ["Ionicons", font(() => import("@expo/vector-icons/Ionicons"))],
  ["MaterialIcons", font(() => import("@expo/vector-icons/MaterialIcons"))],
  ["MaterialCommunityIcons", font(() => import("@expo/vector-icons/MaterialCommunityIcons"))],
  ["Octicons", font(() => import("@expo/vector-icons/Octicons"))],
  ["Zocial", font(() => import("@expo/vector-icons/Zocial"))],
  ["SimpleLineIcons", font(() => import("@expo/vector-icons/SimpleLineIcons"))],
]);

export interface IconsSelectorProps {
  set?: string | null;
  name?: string | null;
  /** Size and colour. */
  style?: StyleProp<TextStyle>;
}

export function IconsSelector({ set, name, style }: IconsSelectorProps) {
  const Font = fonts.get(set ?? "");
  if (!Font || !name) return null;
  return (
    <Suspense>
      <Font name={name} style={style} />
    </Suspense>
  );
}
