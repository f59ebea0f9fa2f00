// Remote pictures in a real browser, with its own storage for files.
import { expect, test } from "./phone";

const route = "/content/pictures/harbour-wide.jpg";

test("a picture that failed comes at the next visit, and then shows without its server", async ({ phone, page }) => {
  const picture = page.getByTestId("sample-CacheImage").locator("img");
  const width = () => picture.evaluate((image: HTMLImageElement) => image.naturalWidth);

  await phone.fault({ route, status: 404, body: "<h1>Not found</h1>" });
  const answered = page.waitForResponse(`**${route}`);
  await page.goto("/kit?part=cachedPictures");
  await (await answered).finished();
  await expect(picture).toHaveCount(0);

  await phone.fault({ route });
  await page.reload();
  await expect.poll(width).toBe(1000);

  await page.route(`**${route}`, (request) => request.abort());
  await page.reload();
  await expect.poll(width).toBe(1000);
});
