// Shows a glyph of an icon font. Each font loads when its first glyph is needed, since the tables of glyphs are long.
// Uses `require` because with `import()`, browsers would load the fonts' shared code before the app starts.
import { type ComponentType, lazy, Suspense } from "react";
import type { StyleProp, TextStyle } from "react-native";

type IconFont = ComponentType<{ name: string; style?: StyleProp<TextStyle>; "aria-hidden"?: boolean }>;

/** Each font's type accepts only its own glyph names. Here the name can be any text. */
const font = (load: () => { default: IconFont }) => lazy(async () => load());

const fonts = new Map([
  ["Entypo", font(() => require("@expo/vector-icons/Entypo"))],
  ["EvilIcons", font(() => require("@expo/vector-icons/EvilIcons"))],
  ["Feather", font(() => require("@expo/vector-icons/Feather"))],
  ["FontAwesome", font(() => require("@expo/vector-icons/FontAwesome"))],
  ["Foundation", font(() => require("@expo/vector-icons/Foundation"))],
  ["Ionicons", font(() => require("@expo/vector-icons/Ionicons"))],
  ["MaterialIcons", font(() => require("@expo/vector-icons/MaterialIcons"))],
  ["MaterialCommunityIcons", font(() => require("@expo/vector-icons/MaterialCommunityIcons"))],
  ["Octicons", font(() => require("@expo/vector-icons/Octicons"))],
  ["Zocial", font(() => require("@expo/vector-icons/Zocial"))],
  ["SimpleLineIcons", font(() => require("@expo/vector-icons/SimpleLineIcons"))],
]);

interface IconsSelectorProps {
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
      <Font aria-hidden name={name} style={style} />
    </Suspense>
  );
}
