// The names of the design's text styles: style, spacing, alignment and colour, joined by "/". `FontType` maps each name
// to its number, and each number to its name.
const rows = [
  ["Title_L", "ComplexContent", "Left", "MineShaft"],
  ["Title_L", "LooseContent", "Right Center Left", "Error DustyGrey Indigo White MineShaft"],
  ["Title_L", "ComplexContent", "Right", "Error DustyGrey Indigo White MineShaft"],
  ["Title_L", "ComplexContent", "Center", "Error DustyGrey RemarksColor Indigo White MineShaft"],
  ["Title_L", "ComplexContent", "Left", "Error DustyGrey Indigo White"],
  ["BodyTextL", "short-paragraph-15em", "Right Center Left", "MineShaft Error DustyGrey White Indigo"],
  ["BodyTextL", "normal-12em", "Right", "Error DustyGrey Indigo White MineShaft Scorpion"],
  ["BodyTextL", "normal-12em", "Center", "Error DustyGrey RemarksColor Indigo White MineShaft Scorpion"],
  ["BodyTextL", "normal-12em", "Left", "Error DustyGrey Indigo MineShaft White Scorpion"],
  ["Title_S", "LooseContent", "Right Center Left", "Error DustyGrey Indigo White MineShaft"],
  ["Title_S", "ComplexContent", "Right", "Error DustyGrey Indigo White MineShaft"],
  ["Title_S", "ComplexContent", "Center", "DustyGrey Indigo White MineShaft"],
  ["Title_S", "ComplexContent", "Left", "Scorpion DustyGrey Indigo White MineShaft"],
  ["Title_XS", "LooseContent", "Right Center Left", "Error DustyGrey Indigo White MineShaft"],
  ["Title_XS", "ComplexContent", "Right", "Error DustyGrey Indigo White MineShaft"],
  ["Title_XS", "ComplexContent", "Center", "DustyGrey Indigo White MineShaft"],
  ["Title_XS", "ComplexContent", "Left", "Scorpion DustyGrey Indigo White MineShaft"],
  ["BodyTextS", "short-paragraph-15em", "Right Center Left", "Error Scorpion DustyGrey MineShaft White Indigo"],
  ["BodyTextS", "normal-12em", "Right Center", "Error Scorpion DustyGrey White MineShaft"],
  ["BodyTextS", "normal-12em", "Left", "Error Scorpion DustyGrey Indigo White MineShaft"],
  ["Remarks_Error", "Tight", "Right", "Remarks Error Indigo White MineShaft Sienna"],
  ["Remarks_Error", "Tight", "Centre", "DustyGrey Error Indigo White MineShaft Sienna"],
  ["Remarks_Error", "Tight", "Left", "Remarks Error Indigo White MineShaft Sienna"],
  ["Remarks_Error", "Loose", "Right Center Left", "Remarks Indigo White MineShaft Sienna"],
  ["Remarks-L", "", "Right Center Left", "Indigo White MineShaft Sienna DustyGrey RemarksColor"],
  ["Remarks-S", "", "Right Center Left", "Indigo White MineShaft Sienna DustyGrey RemarksColor"],
  ["PageTitle", "", "Left Center Right", "MineShaft White Indigo DustyGrey"],
  ["MainTitle_PageTitle", "", "Left Center Right", "MineShaft White Indigo DustyGrey"],
  ["AppMobilePageTitle", "", "Left Center Right", "MineShaft White Indigo DustyGrey"],
  ["SmallModuleTitle", "LooseContent", "Right Center Left", "JOVBlue DustyGrey Indigo White MineShaft"],
  ["SmallModuleTitle", "ComplexContent", "Right Center Left", "JOVBlue DustyGrey Indigo White MineShaft"],
  ["input", "LooseContent", "Left", "MineShaft"],
] as const;

/**
 * Splits a text type at its spaces into a union, one word at a time: "Right Center Left" becomes
 * "Right" | "Center" | "Left". A text without a space ends the recursion and stays as it is. Words
 * need exactly one space between them, since a double space would add an empty word to the union.
 */
type Words<Text> = Text extends `${infer First} ${infer Rest}` ? First | Words<Rest> : Text;
/**
 * Builds the names of one row at a time, so a row's spacing is only joined with its own alignments
 * and colours. An empty spacing takes its slash with it: "PageTitle" gives
 * "PageTitle/Left/MineShaft". The `& string` is needed because `Aligns` and `Colours` are inferred
 * without a constraint, and a template type accepts no unknown parts.
 */
type Name<Row> = Row extends readonly [
  infer Style extends string,
  infer Spacing extends string,
  infer Aligns,
  infer Colours,
]
  ? `${Style}/${Spacing extends "" ? "" : `${Spacing}/`}${Words<Aligns> & string}/${Words<Colours> & string}`
  : never;

/**
 * Depends on the `as const` of `rows`. Without it the rows would be plain string arrays, and this
 * type would be `never`.
 */
export type FontTypeName = Name<(typeof rows)[number]>;

/**
 * The position in this list is the name's number, so a row or word added in the middle renumbers
 * all names after it. The first row gives number 0, and the second gives 3 alignments × 5 colours,
 * numbers 1 to 15. The cast is unchecked: joining here and in `Name` must change together.
 */
const names = rows.flatMap(([style, spacing, alignments, colours]) =>
  alignments
    .split(" ")
    .flatMap((alignment) =>
      colours.split(" ").map((colour) => [style, spacing, alignment, colour].filter(Boolean).join("/")),
    ),
) as FontTypeName[];

/**
 * Both directions share one object. They can't collide, since each name contains a slash. A name
 * listed twice would keep its later number.
 */
export const FontType = Object.fromEntries(
  names.flatMap((name, ordinal) => [
    [name, ordinal],
    [ordinal, name],
  ]),
) as Readonly<Record<FontTypeName, number> & Record<number, FontTypeName>>;
