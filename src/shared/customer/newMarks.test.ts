import { reducerRegistry } from "@/framework/registries";
import { getNewReadStateObj, isShowRedDot } from "./newMarks";
import type { ReadStateEntry } from "./types";

const seen = (id: string, clickCount: number) => ({ id, clickCount });

/** `entries` is undefined before the first read. */
function play(entries: ReadStateEntry[] | undefined, redDotMaxCount = 3) {
  const config = { customApi: { haveReadNewFeature: { redDotMaxCount } } };
  reducerRegistry.register("vimo-home-revamp", "config", () => config);
  reducerRegistry.register("vimo-home-revamp", "features", () => ({ readState: { features: entries } }));
  reducerRegistry.replaceReducers();
}

test.each([
  [undefined, true],
  [[], true],
  [["b"], true],
  [["a"], false],
  [[seen("b", 3)], true],
  [[seen("a", 2)], true],
  [[seen("a", 3)], false],
  [[seen("a", 3), seen("a", 1)], true],
])("with the read state %j the red dot shows: %s", (entries, shown) => {
  play(entries);
  expect(isShowRedDot("a")).toBe(shown);
});

test.each([
  ["seen", undefined, false, [seen("b", 1)]],
  ["seen", [], false, [seen("b", 1)]],
  ["tapped", [], true, [seen("b", 3)]],
  ["tapped", ["a"], true, [seen("a", 3), seen("b", 3)]],
  ["seen", [seen("a", 1), seen("b", 1)], false, [seen("a", 1), seen("b", 2)]],
  ["seen", [seen("b", 3)], false, [seen("b", 3)]],
  ["tapped", [seen("b", 1)], true, [seen("b", 3)]],
])("a feature that was %s is counted in the read state %j", (_name, entries, clicked, expected) => {
  play(entries);
  expect(getNewReadStateObj("b", clicked)).toEqual(expected);
});

test("a tap on the privileges tab counts for its overlay, too", () => {
  play([]);
  const both = [seen("vimo-my-privileges", 1), seen("vimo-my-privileges-overlay-revamp", 1)];
  expect(getNewReadStateObj("vimo-my-privileges", true)).toEqual(both);
});

test("without a limit the count keeps growing", () => {
  play([seen("b", 7)]);
  expect(getNewReadStateObj("b", false, Number.MAX_SAFE_INTEGER)).toEqual([seen("b", 8)]);
});
