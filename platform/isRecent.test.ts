import { isRecent } from "./isRecent";

test.each([
  ["a second ago", -1000, true],
  ["two seconds ago", -2000, false],
  ["before the clock was set back", 3_600_000, false],
  ["at an invalid time", Number.NaN, false],
])("%s", (_when, offset, expected) => {
  jest.spyOn(Date, "now").mockReturnValue(1_000_000_000);
  expect(isRecent(1_000_000_000 + offset, 2000)).toBe(expected);
});
