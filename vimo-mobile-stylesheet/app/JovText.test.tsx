import { render, screen } from "@testing-library/react";
import { simulate } from "@/platform/simulator";
import { JovAdvText, JovText, mergeTextStyle } from "./JovText";

const regular = { fontFamily: "SourceSansPro-Regular", fontSize: 16 };
const semibold = { fontFamily: "SourceSansPro-SemiBold", fontSize: 16 };

it.each([
  ["no style", null, regular],
  [
    "a list with empty entries",
    [{ color: "red" }, false, [{ color: "blue" }, undefined]],
    { ...regular, color: "blue" },
  ],
  [
    "nested objects",
    [{ textShadowOffset: { width: 0, height: 2 } }, { textShadowOffset: { height: 4 } }],
    { ...regular, textShadowOffset: { width: 0, height: 4 } },
  ],
  ["a heavy weight", { fontWeight: "600", fontFamily: "Arial" }, semibold],
  ["a heavy weight as a number", { fontWeight: 500 }, semibold],
  ["a light weight", { fontWeight: "300" }, { ...regular, fontWeight: "300" }],
  ["a weight in words", { fontWeight: "bold" }, { ...regular, fontWeight: "bold" }],
])("merges %s", (_name, style, merged) => {
  const before = JSON.stringify(style);
  expect(mergeTextStyle(style as Parameters<typeof mergeTextStyle>[0])).toEqual(merged);
  expect(JSON.stringify(style)).toBe(before);
});

it("limits the system's font size, in nested texts, too", () => {
  simulate({ device: { fontScale: 2 } });
  render(
    <JovText style={{ fontSize: 10, lineHeight: 15 }}>
      outer
      <JovText maxFontSizeMultiplier={3} style={{ fontSize: 10 }}>
        inner
      </JovText>
    </JovText>,
  );
  const style = (text: string) => getComputedStyle(screen.getByText(text));
  expect(style("outer")).toMatchObject({ fontSize: "12px", lineHeight: "18px" });
  expect(style("inner").fontSize).toBe("20px");
});

it("replaces <br/> with a line break, but not in nested texts", () => {
  render(
    <JovAdvText testID="text">
      {"a<br/>b<br/>c"}
      <JovText>d&lt;br/&gt;</JovText>
    </JovAdvText>,
  );
  expect(screen.getByTestId("text").textContent).toBe("a\nb\ncd<br/>");
});
