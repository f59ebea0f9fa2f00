// Measures the contrast between a text and the pixels behind it, at the point where it's lowest.
import type { Locator, Page } from "@playwright/test";
import sharp from "sharp";

/** The relative luminance, as the Web Content Accessibility Guidelines define it. */
function luminance([red = 0, green = 0, blue = 0]: Iterable<number>): number {
  const linear = (part: number) => (part <= 10 ? part / 255 / 12.92 : ((part / 255 + 0.055) / 1.055) ** 2.4);
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
}

export async function contrastOf(page: Page, text: Locator): Promise<number> {
  const colour = await text.evaluate((element) => getComputedStyle(element).color);
  const own = luminance((colour.match(/\d+/g) ?? []).map(Number)) + 0.05;
  const clip = (await text.boundingBox()) ?? undefined;
  await text.evaluate((element) => element.style.setProperty("visibility", "hidden"));
  const background = await sharp(await page.screenshot({ clip }))
    .removeAlpha()
    .raw()
    .toBuffer();
  await text.evaluate((element) => element.style.removeProperty("visibility"));

  let lowest = 21;
  for (let at = 0; at < background.length; at += 3) {
    const other = luminance(background.subarray(at, at + 3)) + 0.05;
    lowest = Math.min(lowest, Math.max(own / other, other / own));
  }
  return lowest;
}
