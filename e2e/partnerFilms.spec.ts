// A partner's page with pictures and videos of its service.
import { reachHomeScreen } from "./customer";
import { expect, test } from "./phone";

/**
 * Opens a partner's page by a deep link and follows its row of pictures and videos. The player
 * must be absent at first, present after one swipe and gone after the next.
 */
const PARTNER = "vimo-my-privileges/details-view?moduleName=vimo-ps-fertility-solution";

test("a video loads when the customer swipes to it, plays, and is removed at the next swipe", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  await page.evaluate((link) => globalThis.commands?.["Mobile Open Deeplink"]?.(link), PARTNER);
  const title = page.getByText("Take a look inside");
  await title.scrollIntoViewIfNeeded();
  const film = page.locator("video");
  await expect(film).toHaveCount(0);

  const turn = async () => {
    const box = await title.boundingBox();
    // Measured anew for each swipe, since scrolling moves the title. The wheel acts on whatever is
    // under the pointer, here 60 pixels below the title's top.
    await page.mouse.move(200, (box?.y ?? 0) + 60);
    await page.mouse.wheel(300, 0);
  };
  await turn();
  await expect(film).toBeVisible();
  await expect(page.getByText("Meet the team")).toBeVisible();
  await page.getByRole("button", { name: "Play", exact: true }).click();
  await expect(page.getByText("Meet the team")).toHaveCount(0);
  // A visible player may still stand at 0, so only a running time proves that it plays.
  await expect.poll(() => film.evaluate(({ currentTime }: HTMLVideoElement) => currentTime)).toBeGreaterThan(0.2);

  await turn();
  await expect(page.getByText("Your first visit, step by step")).toBeVisible();
  await expect(film).toHaveCount(0);
});
