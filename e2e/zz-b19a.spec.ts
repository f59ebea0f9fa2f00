import { closePopUps, reachHomeScreen } from "./customer";
import { test } from "./phone";

const LINK = "vimo-my-privileges/details-view?moduleName=vimo-ps-fertility-solution";
const shots = "/tmp/n/shots/b19a-";

test("look narrow", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  const go = async (name: string) => {
    await page.evaluate((l) => (globalThis as any).commands?.["Mobile Open Deeplink"]?.(l), LINK);
    const title = page.getByText(/^(Take a look inside|參觀中心)$/);
    await title.waitFor();
    await title.scrollIntoViewIfNeeded();
    const over = async (y: number) => page.mouse.move(160, ((await title.boundingBox())?.y ?? 0) + y);
    await over(10);
    await page.mouse.wheel(0, 250);
    await page.waitForTimeout(800);
    await page.screenshot({ path: `${shots}${name}-1.png` });
    for (let i = 2; i < 4; i++) {
      await over(130);
      await page.mouse.wheel(300, 0);
      await page.waitForTimeout(1500);
      await page.screenshot({ path: `${shots}${name}-${i}.png` });
      await page
        .getByRole("button", { name: /^(Play|播放)$/ })
        .first()
        .click();
      await page.waitForTimeout(1000);
      await page.screenshot({ path: `${shots}${name}-${i}-play.png` });
    }
  };
  await go("and");
  // Provider picture and the plan's card
  const plan = page.getByText("Family plan", { exact: true });
  await plan.scrollIntoViewIfNeeded();
  await page.waitForTimeout(700);
  await page.screenshot({ path: `${shots}and-plan.png` });
  await page.getByText("Counselling", { exact: true }).first().click();
  await page.waitForTimeout(2000);
  await page.screenshot({ path: `${shots}and-popup.png` });
  console.log(
    await page.evaluate(() => (globalThis as any).commands && Object.keys((globalThis as any).commands).join(", ")),
  );
});

test("look zh", async ({ phone, page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await phone.open({ os: "ios", fontScale: "1.3" });
  await reachHomeScreen(page);
  const run = (name: string, ...args: unknown[]) =>
    page.evaluate(([n, a]) => (globalThis as any).commands?.[n as string]?.(...(a as unknown[])), [
      name,
      args,
    ] as const);
  await run("Mobile Open Deeplink", LINK);
  const title = page.getByText(/^(Take a look inside|參觀中心)$/);
  await title.waitFor();
  await title.scrollIntoViewIfNeeded();
  await page.mouse.move(160, ((await title.boundingBox())?.y ?? 0) + 10);
  await page.mouse.wheel(0, 250);
  await page.waitForTimeout(800);
  await page.screenshot({ path: `${shots}nar-1.png` });
  await phone.fault({ route: "/videos/fertility-centre.webm", status: 500 });
  await page.mouse.move(160, ((await title.boundingBox())?.y ?? 0) + 130);
  await page.mouse.wheel(270, 0);
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `${shots}nar-2.png` });
  const play = page.getByRole("button", { name: "Play" }).first();
  await play.click();
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `${shots}nar-2-failed.png` });
  await phone.fault({ route: "/videos/fertility-centre.webm" });
  await play.click();
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `${shots}nar-2-again.png` });
  await page.waitForTimeout(3000);
  await page.screenshot({ path: `${shots}nar-2-end.png` });
  const full = page.getByRole("button", { name: "Full screen" });
  await full.click();
  await page.waitForTimeout(1000);
  console.log("full", await page.evaluate(() => document.fullscreenElement?.tagName));
});
