/*
 * Checks that the keys of the picture table lead to the expected files, and that those files exist
 * in the images folder. `file` reduces a picture to its name, which both tests compare.
 */
import { readdirSync } from "node:fs";
import { join } from "node:path";
import { pictures } from "./assets/pictures.generated";
import { privilegesImageMap } from "./privilegesImageMap";

/** Returns the picture's file name. In unit tests, a picture is an object with the path of its file. */
const file = (key: string) =>
  (privilegesImageMap.get(key) as { testUri?: string } | undefined)?.testUri?.split("/images/")[1];

it("has a separate file for each of the 117 pictures", () => {
  const drawn = readdirSync(join(__dirname, "assets/images"));
  // Two keys that shared a file would leave fewer than 117 names in the set. One key without a
  // picture would still count, as undefined, so the next line looks for it: its name becomes "",
  // which no file has.
  expect(new Set(pictures.map(([key]) => file(key))).size).toBe(117);
  expect(pictures.filter(([key]) => !drawn.includes(file(key) ?? ""))).toEqual([]);
});

// Keys match exactly, including case and the leading slash. "constructor" must find nothing,
// though a plain object would return an inherited member for it.
it.each([
  ["/assets/images/chronic-img-2-banner.jpg", "chronic-img-2-banner.webp"],
  ["/assets/images/wellness-programme-img-4-banner.jpg", "wellness-programme-img-4-banner.webp"],
  ["/assets/images/dementiascreening-img-1-banner.png", "dementiascreening-img-1-banner.webp"],
  ["/assets/images/fertility_solution_img_3_web.jpg", "fertility_solution_img_3_mobile.webp"],
  ["/assets/images/thera-talk-img-3-mobile.jpg", "thera-talk-img-3-mobile.webp"],
  ["/assets/images/non-zestra-banner-mobile.jpg", "non-zestra-banner.webp"],
  ["/assets/images/women-product/banner_promp_eb_mobile@3x.jpg", "banner_promp_eb_mobile.webp"],
  ["/assets/images/info-blue@3x.png", "info-blue.png"],
  ["/images/check-blue.png", "check-blue.png"],
  ["images/icon-myprivileges-blue.png", "icon-myprivileges-blue.png"],
  ["/assets/images/chronic-img-4-banner.jpg", undefined],
  ["assets/images/chronic-img-1-banner.jpg", undefined],
  ["/assets/images/Chronic-img-1-banner.jpg", undefined],
  ["/assets/images/service-card-image-top-up.png", undefined],
  ["https://www.jov.example/offer.png", undefined],
  ["constructor", undefined],
  ["", undefined],
])("maps %j to the file %s", (key, name) => {
  expect(file(key)).toBe(name);
  expect(privilegesImageMap.has(key)).toBe(name !== undefined);
});
