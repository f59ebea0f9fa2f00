import { simulate } from "@/platform/simulator";
import { getButtonPosition, isInDragRange } from "./getButtonPosition";

const size = { renderSize: 80, paddingHorizontal: 10, paddingVertical: 10 };

test.each([
  ["ios", 844, false, 704, [40, 754]],
  ["ios", 812, false, 638, [40, 688]],
  ["ios", 844, true, 654, [0, 704]],
  ["android", 800, false, 630, [24, 704]],
  ["android", 800, true, 586, [0, 660]],
] as const)("on %s, %i high, top bar: %s, the button is at %i", (os, height, isTopBarVisible, top, [above, below]) => {
  simulate({ device: { os } });
  const statusBar = os === "ios" ? 40 : 24;
  const window = { width: 390, height };
  const surroundings = { window, statusBar, topBar: 44, isTopBarVisible, covered: 100 };
  expect(getButtonPosition(surroundings, size)).toEqual({ left: 300, top });
  const edges = [above + 39, above + 40, below - 0, below + 1].map((y) => isInDragRange(y, surroundings, 80));
  expect(edges).toEqual([false, true, true, false]);
});
