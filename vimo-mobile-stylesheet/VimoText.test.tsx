import { render, screen } from "@testing-library/react";
import { simulate } from "@/platform/simulator";
import { FontType } from "./inner/FontType";
import { textStyleOf } from "./inner/textStyleOf";
import { VimoText } from "./VimoText";

const regular = "SourceSansPro-Regular";
const semibold = "SourceSansPro-SemiBold";

it.each([
  ["BodyTextS/short-paragraph-15em/Left/MineShaft", 14, regular, 21, undefined, "#333333"],
  ["Title_S/ComplexContent/Right/Indigo", 14, semibold, 16.8, "right", "#494df4"],
  ["Remarks_Error/Tight/Centre/Error", 12, regular, 14.4, "center", "#c91432"],
  ["Remarks_Error/Loose/Center/White", 12, regular, 18, "center", "#ffffff"],
  ["Remarks_Error/Loose/Left/Remarks", 12, regular, 18, undefined, "#6d6d6d"],
  ["SmallModuleTitle/LooseContent/Center/JOVBlue", 20, semibold, 30, "center", "#494df4"],
  ["PageTitle/Left/MineShaft", 30, semibold, 36, undefined, "#333333"],
  ["MainTitle_PageTitle/Right/White", 28, semibold, 33.6, "right", "#ffffff"],
  ["Remarks-S/Left/Sienna", 10, regular, 12, undefined, "#f07662"],
  ["Titel_L/LooseContent/Center/Scorpion", undefined, undefined, 18, "center", "#5f5f5f"],
])("reads the style from the name %s", (name, fontSize, fontFamily, lineHeight, textAlign, color) => {
  const style = { fontSize, fontFamily, lineHeight: expect.closeTo(lineHeight), textAlign, color };
  expect(textStyleOf(name)).toEqual(style);
});

it("maps the design's 293 names to numbers, and back", () => {
  expect(Object.keys(FontType)).toHaveLength(2 * 293);
  const known = {
    0: "Title_L/ComplexContent/Left/MineShaft",
    6: "Title_L/LooseContent/Center/Error",
    163: "Remarks_Error/Tight/Centre/DustyGrey",
    190: "Remarks-L/Right/Indigo",
    292: "input/LooseContent/Left/MineShaft",
  } as const;
  expect(FontType).toMatchObject(known);
  for (const [ordinal, name] of Object.entries(known)) expect(FontType[name]).toBe(Number(ordinal));
});

it("the other props override the named style, and the system's font size has no limit", () => {
  simulate({ device: { fontScale: 2 } });
  render(
    <VimoText
      name="BodyTextS/short-paragraph-15em/Left/Indigo"
      bold
      size="body"
      fontColor="red"
      fontStyle={{ color: "blue" }}
      style={{ color: "lime" }}
    >
      text
    </VimoText>,
  );
  expect(getComputedStyle(screen.getByText("text"))).toMatchObject({
    fontFamily: semibold,
    fontSize: "32px",
    lineHeight: "42px",
    color: "rgb(0, 0, 255)",
  });
});
