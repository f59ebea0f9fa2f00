/*
 * Runs the two icon functions on a simulated system and checks the name, size and colour in the
 * resulting config, including the defaults where a row leaves them out.
 */
import { simulate } from "@/platform/simulator";
import { getIcon, getMaterialIcon } from "./getIcon";

const back = { iosName: "chevron-back", androidName: "arrow-back-ios" };

test.each([
  ["ios", getIcon, { name: "close" }, { name: "ios-close", size: 30, color: "#fff" }],
  ["android", getIcon, { name: "close" }, { name: "close", size: 24, color: "#fff" }],
  ["ios", getIcon, { name: back, size: 32 }, { name: "chevron-back", size: 32, color: "#fff" }],
  ["android", getIcon, { name: back, color: "red" }, { name: "arrow-back-ios", size: 24, color: "red" }],
  ["ios", getMaterialIcon, {}, { name: "close", size: 24, color: "#fff" }],
] as const)("on %s, %p returns the right icon for %j", (os, icon, source, config) => {
  simulate({ device: { os } });
  // `toMatchObject` compares just the config here, so the component that comes with it isn't
  // checked.
  expect((icon as (source: object) => object)(source)).toMatchObject({ config });
});
