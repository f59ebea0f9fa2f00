import { render } from "@testing-library/react";
import type { ComponentProps } from "react";
import { iconPaths } from "./inner/iconPaths.generated";
import { VimoIcon } from "./VimoIcon";

const draw = (props: ComponentProps<typeof VimoIcon>) => render(<VimoIcon {...props} />).container.querySelector("svg");

it.each([
  [{}, "16", "16"],
  [{ width: "1.5rem", height: 40 }, "24", "40"],
  [{ width: "50%", height: null }, "50%", "16"],
])("has the right size with %j", (size, width, height) => {
  const svg = draw({ iconKey: "functional/close", ...size });
  expect([svg?.getAttribute("width"), svg?.getAttribute("height")]).toEqual([width, height]);
});

it.each([
  ["functional/close", undefined, "#494df4"],
  ["functional/close", "", "#494df4"],
  ["functional/close", "white", "white"],
  ["healthservice/mind-health", "white", "#00838f"],
  ["policyservice/my-policy", "white", "#494df4"],
])("draws %s in the right colour if `color` is %j", (iconKey, color, fill) => {
  expect(draw({ iconKey, color })?.querySelector("path")?.getAttribute("fill")).toBe(fill);
});

it("draws every icon of the four sets", () => {
  const keys = Object.keys(iconPaths);
  expect(keys).toHaveLength(167);
  expect(keys.filter((iconKey) => !draw({ iconKey })?.querySelector("path")?.getAttribute("d"))).toEqual([]);
});

it.each(["functional/Close", "policyservice/download-document", "", "constructor", undefined])(
  "draws nothing for %j",
  (iconKey) => {
    expect(render(<VimoIcon iconKey={iconKey} />).container.firstChild).toBeNull();
  },
);
