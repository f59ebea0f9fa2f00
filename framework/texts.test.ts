import { I18n, mergeTexts, t } from "./texts";

afterEach(() => {
  I18n.locale = "en";
});

test("the later table wins, and Chinese falls back to English", () => {
  mergeTexts({
    en: { TITLE: "Old", ONLY: "Only English", "WITH.DOT": "dot", STEP: "%{step} of %{all}" },
    zh: { TITLE: "舊" },
  });
  mergeTexts({ en: { TITLE: "Hello {{name}}" }, zh: { TITLE: "你好 {{name}}" } });
  expect(t("TITLE", { name: "Mei" })).toBe("Hello Mei");
  expect(t("TITLE", { name: "Mei", locale: "zh" })).toBe("你好 Mei");
  expect(t("WITH.DOT")).toBe("dot");
  expect(t("STEP", { step: 0, all: 3 })).toBe("0 of 3");

  I18n.locale = "zh";
  expect(t("TITLE", { name: "Mei" })).toBe("你好 Mei");
  expect(t("ONLY")).toBe("Only English");
  for (const unknown of ["NO_SUCH_TEXT", "constructor", ""]) expect(t(unknown)).toBe("");
});
