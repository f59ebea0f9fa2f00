import { itemAtRest } from "./itemAtRest";

// Four items of 285 points in a window of 600. The list can't scroll far enough to begin with one of the last two.
const row = { pitch: 285, count: 4, end: 4 * 285 - 600 };

it.each([
  [0, 0],
  [100, 0],
  [285, 1],
  [539.5, 3],
])("a list at %d shows item %d", (offset, item) => expect(itemAtRest({ ...row, offset })).toBe(item));

it("doesn't mistake a list that fits into the window for one at its end", () => {
  expect(itemAtRest({ pitch: 285, count: 2, end: 0, offset: 0 })).toBe(0);
});
