import { readdirSync } from "node:fs";
import { join } from "node:path";
import { assetsMapping } from "./assetsMapping";
import { pictures } from "./pictures.generated";

/** In unit tests, a picture contains the path of its file. */
const file = (key: string) =>
  (assetsMapping.get(key) as { testUri?: string } | undefined)?.testUri?.split("/images/")[1];

it("has files for all 235 pictures and the three greeting animations", () => {
  const drawn = new Set(readdirSync(join(__dirname, "images"), { recursive: true }).map(String));
  expect(pictures).toHaveLength(235);
  expect(new Set(pictures.map(([key]) => file(key))).size).toBe(228);
  expect(pictures.filter(([key]) => !drawn.has(file(key) ?? ""))).toEqual([]);
  for (const slide of ["01", "02", "03"]) {
    const key = `/assets/lottie/greeting-slides/greeting-slide-${slide}.json`;
    expect(assetsMapping.animation(key)).toHaveProperty("layers");
  }
});

it.each([
  ["images/webinar.png", "webinar.png"],
  ["/assets/images/webinar.png", "webinar.png"],
  ["images/tele-consulation.png", "tele-consulation.png"],
  ["/assets/images/tele-consulation.png", "tele-consultation-privilege.png"],
  ["images/jov-goal-home-lock.png", "jov-goal-lock.png"],
  ["/assets/images/jov-goal-home-lock.png", "jov-goal-lock.png"],
  ["images/Webinar.png", undefined],
  ["https://www.jov.example/offer.png", undefined],
  ["", undefined],
  ["constructor", undefined],
])("the picture for %j is %s", (key, name) => {
  expect(file(key)).toBe(name);
});
