// Remote pictures and animations in a real browser, with its own storage for files.
import type { Page, Request } from "@playwright/test";
import { expect, test } from "./phone";

const route = "/content/pictures/travel-wide.jpg";
const kit = "/kit?part=cachedPictures";

const isPicture = (request: Request) => request.url().endsWith(route);
const sample = (page: Page) => page.getByTestId("sample-CacheImage").locator("img");
const width = (page: Page) => sample(page).evaluate((image: HTMLImageElement) => image.naturalWidth);

for (const [name, fault] of [
  ["an error page", { status: 404, body: "<h1>Not found</h1>" }],
  ["the sign-in page of a hotel's network", { body: "<h1>Welcome</h1>" }],
  ["half a picture", { cut: true }],
] as const) {
  test(`if the server sends ${name}, nothing is shown, and the picture loads at the next visit`, async ({
    phone,
    page,
  }) => {
    await phone.fault({ route, ...fault });
    const ended = Promise.race([
      page.waitForEvent("requestfinished", isPicture),
      page.waitForEvent("requestfailed", isPicture),
    ]);
    await page.goto(kit);
    await ended;
    // When this animation is visible, the page has had enough time to show the picture, too.
    await expect(page.getByTestId("sample-CacheLottie").locator("svg")).toBeVisible();
    await expect(sample(page)).toHaveCount(0);

    await phone.fault({ route });
    await page.reload();
    await expect.poll(() => width(page)).toBe(1000);
  });
}

test("pictures and animations that were loaded once appear without the server", async ({ page }) => {
  await page.goto(kit);
  await expect.poll(() => width(page)).toBe(1000);
  await expect(page.getByTestId("sample-CacheLottie").locator("svg")).toBeVisible();

  await page.route("**/content/**", (request) => request.abort());
  await page.reload();
  await expect.poll(() => width(page)).toBe(1000);
  await expect(page.getByTestId("sample-CacheLottie").locator("svg")).toBeVisible();
});
