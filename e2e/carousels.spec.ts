// Carousels, tabs and lists of the kit under a mouse or a finger. Only a real browser scrolls and snaps.
import { expect, type Locator, type Page, test } from "@playwright/test";

async function drag(page: Page, from: Locator, x: number, y: number): Promise<void> {
  await from.hover();
  const box = await from.boundingBox();
  if (!box) throw new Error("There is nothing to drag.");
  const start = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  await page.mouse.down();
  await page.mouse.move(start.x + x, start.y + y, { steps: 10 });
  await page.mouse.up();
}

test("dragging the offers with the mouse shows the next one, and doesn't count as a press", async ({ page }) => {
  await page.goto("/kit?part=carousels");
  const offer = page.getByText("Save 20% on annual travel cover");
  await drag(page, offer, -200, 0);
  await expect(page.getByTestId("presses")).toContainText(/offer [12]$/);
  await expect(page.getByTestId("presses")).not.toContainText("pressed");
  await page.getByText("Two cleanings a year").click();
  await expect(page.getByTestId("presses")).toContainText("pressed dental");
});

test("one step of the mouse wheel turns a banner", async ({ page }) => {
  await page.goto("/kit?part=carousels");
  await page.getByTestId("sample-ImageBanner").hover({ position: { x: 100, y: 200 } });
  await page.mouse.wheel(0, 100);
  // The timeout is below eight seconds, since the banner would turn by itself after that time.
  await expect(page.getByTestId("presses")).toContainText("banner 1", { timeout: 5000 });
});

test("a banner doesn't turn while a finger holds it, and reports its position afterwards", async ({ page }) => {
  // The tests' default is reduced motion, which stops the banners.
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await page.clock.install();
  await page.goto("/kit?part=carousels");
  const picture = page.getByTestId("sample-ImageBanner").locator("img").first();
  await picture.dispatchEvent("touchstart");
  await page.clock.runFor(8500);
  await expect(page.getByTestId("presses")).toContainText("banner 1");
  await picture.dispatchEvent("touchend");
  // Moves the clock by only 200 ms. The page shows just the last few reports, and the other samples add more.
  await page.clock.runFor(200);
  await expect(page.getByTestId("presses")).toContainText("banner 0");
});

test("a selected tab scrolls to the left edge of the page's content", async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 844 });
  await page.goto("/kit?part=tabsAndLists");
  const tab = page.getByTestId("sample-Tabs").getByRole("tab", { name: "Policies" });
  await tab.waitFor();
  // The tabs change their width when the browser has loaded the font. Phones have it from the start.
  await page.evaluate(() => document.fonts.ready.then(() => undefined));
  await tab.click();
  await expect.poll(async () => (await tab.boundingBox())?.x).toBeCloseTo(16, -1);
});

test("a tutorial with a large font fits a small phone without scrolling", async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto("/kit?part=carousels&fontScale=1.6");
  const tutorial = page.getByTestId("sample-TutorialPopUp");
  await expect(tutorial.getByText("Walk and be rewarded")).toBeAttached();
  const hasHiddenParts = () =>
    tutorial
      .locator("*")
      .evaluateAll((parts) =>
        parts.some((part) => getComputedStyle(part).overflowY === "auto" && part.scrollHeight > part.clientHeight + 1),
      );
  await expect.poll(hasHiddenParts).toBe(false);
});

test("pulling a list down reloads it", async ({ page }) => {
  await page.goto("/kit?part=tabsAndLists");
  await drag(page, page.getByText("Save 10% on annual travel cover"), 0, 200);
  await expect(page.getByTestId("presses")).toHaveText("refresh");
  await expect(page.getByText("Refreshing").first()).toBeVisible();
  await expect(page.getByText("Refreshing")).toHaveCount(0);
});
