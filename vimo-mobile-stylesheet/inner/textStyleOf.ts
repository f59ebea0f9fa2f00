// Reads the font size, font, line height, alignment and colour from the name of a text style, such as
// "BodyTextS/short-paragraph-15em/Left/MineShaft". Names that aren't in `FontType` work, too.
import type { TextStyle } from "react-native";
import { styles } from "../styles";

const { colors, fontFamilies } = styles;
/**
 * Both are font family names, not weights: `regular` is "SourceSansPro-Regular", so the weight is
 * chosen through the family.
 */
const { normal: regular, 600: semibold } = fontFamilies.SourceSansPro;

// In each table, the first match counts.
const fonts: readonly (readonly [RegExp, number, string])[] = [
  [/^SmallModuleTitle/, 20, semibold],
  [/^PageTitle\//, 30, semibold],
  [/^MainTitle_PageTitle\//, 28, semibold],
  [/^AppMobilePageTitle\//, 24, semibold],
  [/Title_L\//, 16, semibold],
  [/Title_S\//, 14, semibold],
  [/Title_XS\//, 12, semibold],
  [/BodyTextL\//, 16, regular],
  [/BodyTextS\//, 14, regular],
  [/Remarks_Error\//, 12, regular],
  [/Remarks-S\//, 10, regular],
  [/Remarks-L\//, 12, regular],
  [/input\//, 16, regular],
];
/**
 * The position in this table decides, not the position in the name. The leading slash keeps a name
 * that starts with "Remarks-S/" from matching "/Remarks".
 */
const textColors: readonly (readonly [string, string])[] = [
  ["/JOVBlue", colors.indigo[300]],
  ["/MineShaft", colors.mineShaft],
  ["/Scorpion", colors.gray[900]],
  ["/DustyGrey", colors.grey[600]],
  ["/Remarks", colors.grey[500]],
  ["/White", colors.white],
  ["/Indigo", colors.indigo[300]],
  ["/Error", colors.text.error],
  ["/Sienna", "#f07662"],
];

/**
 * Without a match, the empty array leaves both values undefined, and the result has no font keys
 * at all.
 */
function getFontSize(name: string): TextStyle {
  const [, fontSize, fontFamily] = fonts.find(([pattern]) => pattern.test(name)) ?? [];
  return fontSize ? { fontSize, fontFamily } : {};
}

/**
 * "BodyTextS/short-paragraph-15em/Left/MineShaft" gets 14 * 1.5 = 21. A name without a known font
 * gets 12 * 1.2 = 14.4.
 */
const getLineHeight = (name: string, fontSize = 12): TextStyle => ({
  lineHeight: fontSize * (/15em\/|\/Loose/.test(name) ? 1.5 : 1.2),
});

function getTextAlign(name: string): TextStyle {
  if (/\/Cent(er|re)\//.test(name)) return { textAlign: "center" };
  return name.includes("/Right/") ? { textAlign: "right" } : {};
}

function getTextColor(name: string): TextStyle {
  const color = textColors.find(([word]) => name.includes(word))?.[1];
  return color ? { color } : {};
}

/**
 * The font comes first because the line height is a multiple of its size.
 */
function decode(name: string): TextStyle {
  const font = getFontSize(name);
  return { ...font, ...getLineHeight(name, font.fontSize), ...getTextAlign(name), ...getTextColor(name) };
}

/**
 * Keeps one style for each distinct name as long as the module is loaded. Callers with the same
 * name share one object, so they mustn't change it.
 */
const decoded = new Map<string, TextStyle>();

export function textStyleOf(name: string): TextStyle {
  const style = decoded.get(name) ?? decode(name);
  decoded.set(name, style);
  return style;
}
