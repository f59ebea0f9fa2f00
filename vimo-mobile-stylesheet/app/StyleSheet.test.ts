import { simulate } from "@/platform/simulator";
import { rebuildStyleVariables, StyleSheet } from "./StyleSheet";

const sheet = StyleSheet.create({
  $side: "$unit * 2.5",
  $part: "62%",
  box: { width: "$deviceWdith - 32", height: "$side", maxWidth: "$part", shadowOffset: { width: 0, height: 2 } },
  text: { color: "$frameColor", marginTop: 1 },
  "@media android": { text: { marginTop: 4 } },
  "@media ios": { text: { marginTop: 2 } },
  "@media (min-width : 375px)": { text: { marginLeft: 9 } },
});
const { box, text } = sheet;

afterAll(rebuildStyleVariables);

it.each([
  { width: 414, height: 568, ratios: [1, 1], unit: 16, side: 40 },
  { width: 375, height: 567, ratios: [1, 0.875], unit: 16, side: 40 },
  { width: 374, height: 480, ratios: [0.875, 0.875], unit: 14, side: 35 },
  { width: 320, height: 479, ratios: [0.875, 0.75], unit: 14, side: 35 },
  { width: 319, height: 640, ratios: [0.75, 1], unit: 12, side: 30 },
])("computes the variables for a window of $width × $height", ({ width, height, ratios, unit, side }) => {
  simulate({ device: { window: { width, height } } });
  rebuildStyleVariables();

  expect([StyleSheet.value("$ratioX"), StyleSheet.value("$ratioY")]).toEqual(ratios);
  expect(StyleSheet.value("$unit")).toBe(unit);
  // Components took these objects when their files loaded. The same objects must contain the new values.
  expect(box).toEqual({ width: width - 32, height: side, maxWidth: "62%", shadowOffset: { width: 0, height: 2 } });
  expect("marginLeft" in text).toBe(width >= 375);
});

it("uses the portrait size if the app opens in landscape", () => {
  simulate({ device: { window: { width: 844, height: 390 } } });
  rebuildStyleVariables();
  expect([StyleSheet.value("$deviceWdith"), StyleSheet.value("$ratioY")]).toEqual([390, 1]);
});

it("applies only the blocks of the current system, whatever their order", () => {
  simulate({ device: { os: "android" } });
  rebuildStyleVariables();
  expect(text).toMatchObject({ color: "#f0f0f0", marginTop: 4 });

  simulate({ device: { os: "ios" } });
  rebuildStyleVariables();
  expect(text.marginTop).toBe(2);
});

it("keeps its sizes when the phone is rotated", () => {
  const before = StyleSheet.value("$deviceWdith");
  simulate({ device: { window: { width: before + 100 } } });
  expect(StyleSheet.create({ a: { width: "$deviceWdith" } }).a.width).toBe(before);
});

it("throws for an unknown variable", () => {
  // @ts-expect-error: the compiler reports it, too
  expect(() => StyleSheet.create({ a: { color: "$textColour" } })).toThrow("$textColour");
});

it("doesn't compile with an unknown style property", () => {
  // @ts-expect-error: only the compiler can report it
  StyleSheet.create({ a: { colour: "$textColor" } });
});
