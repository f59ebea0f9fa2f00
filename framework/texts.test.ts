/*
 * Checks merging, the fallback to English and placeholders on the module's real maps, so texts
 * that one test merges are still there in the next.
 */
import { I18n, mergeTexts, t } from "./texts";

/** The test defines these keys itself. */
const read = t as (key: string, options?: object) => string;

afterEach(() => {
  I18n.locale = "en";
});

test("later texts replace earlier ones, and missing Chinese texts are in English", () => {
  mergeTexts({
    en: { TITLE: "Old", ONLY: "Only English", "WITH.DOT": "dot", STEP: "%{step} of %{all}" },
    // @ts-expect-error The types ask for all of them.
    zh: { TITLE: "舊" },
  });
  mergeTexts({ en: { TITLE: "Hello {{name}}" }, zh: { TITLE: "你好 {{name}}" } });
  expect(read("TITLE", { name: "Mei" })).toBe("Hello Mei");
  expect(read("TITLE", { name: "Mei", locale: "zh" })).toBe("你好 Mei");
  expect(read("WITH.DOT")).toBe("dot");
  // Zero must appear as "0". A check for falsy values in `t` would leave the placeholder in the
  // text.
  expect(read("STEP", { step: 0, all: 3 })).toBe("0 of 3");

  I18n.locale = "zh";
  expect(read("TITLE", { name: "Mei" })).toBe("你好 Mei");
  expect(read("ONLY")).toBe("Only English");
});

test("an unknown key doesn't compile, and returns an empty text", () => {
  jest.spyOn(console, "warn").mockImplementation();
  // @ts-expect-error `npm run types` fails when this compiles.
  expect(t("NO_SUCH_TEXT")).toBe("");
  // A plain object would find its inherited `constructor` here. The maps in `t` don't inherit
  // keys.
  expect(read("constructor")).toBe("");
  jest.restoreAllMocks();
});
