// Opens all samples of the kit on small and large screens, in both languages and three font sizes, and finds texts that
// don't fit. Look at the screenshots in test-results/ yourself: nothing compares them.
import { readdirSync } from "node:fs";
import { join, parse } from "node:path";
import { expect, test } from "@playwright/test";

const root = join(__dirname, "..");
const languages = [
  { lang: "en", os: "ios" },
  { lang: "zh", os: "android" },
];
const views = [320, 390].flatMap((width) =>
  languages.flatMap((language) => ["1", "1.2", "2"].map((fontScale) => ({ width, ...language, fontScale }))),
);

/** CSS that hides the line with the last presses, which would cover part of each screenshot. */
const withoutPresses = ':has(> [data-testid="presses"]) { display: none }';

/**
 * Runs in the page. Returns the texts that are cut off or stick out of a box around them, apart from those that may end
 * with an ellipsis.
 */
function misfits(): string[] {
  const outside = (text: Element) => {
    const inner = text.getBoundingClientRect();
    for (let box = text.parentElement; box && !box.dataset.testid?.startsWith("sample-"); box = box.parentElement) {
      const { overflow, position } = getComputedStyle(box);
      const outer = box.getBoundingClientRect();
      if (/auto|scroll/.test(overflow)) return false;
      if (inner.right > outer.right + 1 || inner.left < outer.left - 1) return true;
      if (inner.bottom > outer.bottom + 1 || inner.top < outer.top - 1) return true;
      // A box with an absolute position may stick out of its parent.
      if (position === "absolute") return false;
    }
    return false;
  };
  const isLimited = ({ textOverflow }: CSSStyleDeclaration) => textOverflow === "ellipsis";
  return [...document.querySelectorAll<HTMLElement>('[data-testid^="sample-"] [dir="auto"]')]
    .filter((text) => text.offsetWidth && !isLimited(getComputedStyle(text)))
    .filter((text) => text.scrollWidth > text.clientWidth + 1 || outside(text))
    .map((text) => `${text.closest<HTMLElement>('[data-testid^="sample-"]')?.dataset.testid}: ${text.textContent}`);
}

for (const { width, lang, os, fontScale } of views) {
  test(`texts fit: ${width} points, ${lang}, font × ${fontScale}`, async ({ page }, testInfo) => {
    // On a busy machine, the screenshots alone take most of the usual time.
    test.slow();
    const errors: string[] = [];
    page.on("console", (message) => {
      // Not the app's fault: Playwright's recorder can't run its script in frames that forbid scripts.
      const isOurs = message.text().startsWith("Blocked script execution in 'about:srcdoc'");
      if (message.type() === "error" && !isOurs) errors.push(message.text());
    });
    page.on("pageerror", (error) => errors.push(error.message));
    await page.setViewportSize({ width, height: 844 });
    await page.goto(`/kit?lang=${lang}&os=${os}&fontScale=${fontScale}`);
    await page.getByTestId("sample-VimoText").waitFor();
    await page.evaluate(() => document.fonts.ready);

    expect.soft(await page.evaluate(misfits)).toEqual([]);
    expect.soft(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(width);
    expect.soft(errors).toEqual([]);
    for (const part of await page.getByTestId(/^part-/).all()) {
      const name = await part.getAttribute("data-testid");
      await part.screenshot({ path: testInfo.outputPath(`${name}.png`), style: withoutPresses });
    }
  });
}

test("every component has a sample", async ({ page }) => {
  const folders = ["vimo-mobile-stylesheet", "vimo-mobile-stylesheet/app", "src/components"];
  const components = folders
    .flatMap((folder) => readdirSync(join(root, folder)))
    .filter((file) => /^[A-Z]\w+\.tsx$/.test(file) && file !== "ThemeContext.tsx")
    .map((file) => `sample-${parse(file).name}`);
  await page.goto("/kit");
  await page.getByTestId("sample-VimoText").waitFor();
  const shown = await page
    .getByTestId(/^sample-/)
    .evaluateAll((samples) => samples.map((sample) => (sample as HTMLElement).dataset.testid));
  expect(components.filter((component) => !shown.includes(component))).toEqual([]);
});

test("everything that can be pressed has a name for screen readers", async ({ page }) => {
  await page.goto("/kit?lang=zh");
  await page.getByTestId("sample-VimoText").waitFor();
  const roles = ["button", "tab", "link", "checkbox"] as const;
  for (const role of roles) {
    const nameless = page.getByRole(role, { name: /^$/ });
    expect.soft(await nameless.evaluateAll((all) => all.map(({ outerHTML }) => outerHTML))).toEqual([]);
  }
});

test("two quick presses count as one, and analytics gets the English label", async ({ page }) => {
  await page.goto("/kit?part=touchables&lang=zh");
  await page.getByRole("button", { name: "提出索償" }).first().dblclick();
  await expect(page.getByTestId("presses")).toHaveText('tag "Make a claim", pressed opacity');
});
