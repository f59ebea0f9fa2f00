/*
 * Checks how `toBanner` fills the gaps that editors leave in a banner's fields.
 */
import { toBanner } from "./content";

const banner = (data: object) => toBanner({ id: "1", uid: "travel", tags: [], data: { ...data } });

test.each([
  [undefined, 8000],
  ["0", 8000],
  ["soon", 8000],
  ["5", 5000],
])("a banner with the duration %j is shown for %i ms", (duration, expected) => {
  // Seconds become milliseconds, so "5" gives 5000. Zero, missing and non-numeric values are all
  // falsy after `Number`, and give 8 * 1000.
  expect(banner({ duration }).duration).toBe(expected);
});

test("a banner with only an id can be shown and pressed", () => {
  expect(banner({ thumbnail: [] })).toMatchObject({
    title: "",
    description: "",
    imageSrc: "",
    deeplink: "system/deeplink",
  });
});
